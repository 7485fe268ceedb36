using System.Net;

namespace Engine;

/// <summary>Whoever has set a proxy reaches his own machine without it.</summary>
sealed class OwnMachineFirst : IWebProxy
{
    public ICredentials? Credentials { get => HttpClient.DefaultProxy.Credentials; set { } }

    public Uri? GetProxy(Uri destination) => HttpClient.DefaultProxy.GetProxy(destination);

    public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
}
