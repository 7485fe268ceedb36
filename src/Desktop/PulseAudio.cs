/*
 * Holds the caller back while PulseAudio runs without an output. WaitForOutput repeats the
 * question of LacksOutput, which builds a connection, asks and takes it down again each time.
 * libpulse's loop moves only while Iterate is called, so the answer arrives in OnAnswer on the
 * same thread, inside LacksOutput.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Linux's usual sound server. SDL crashes when that has no output, so it is asked before.</summary>
static unsafe partial class PulseAudio
{
    const string Library = "libpulse.so.0";
    /// <summary>
    /// Ready is a state of the context, Running one of an operation. Wait lets Iterate block until
    /// something happens.
    /// </summary>
    const int Ready = 4, Running = 0, Wait = 1;
    /// <summary>
    /// In milliseconds.
    /// </summary>
    const int BetweenQuestions = 3000;

    /// <summary>Returns when there is an output, or no such server: SDL finds another way then.</summary>
    public static void WaitForOutput()
    {
        // The library is loaded at the first call into it, so where it is missing NewLoop throws,
        // before there is anything to free.
        try
        {
            while (LacksOutput()) Thread.Sleep(BetweenQuestions);
        }
        catch (DllNotFoundException) { }
    }

    static bool LacksOutput()
    {
        // Stays false when the connection or the question fails, which ends the waiting.
        var lacks = false;
        var loop = NewLoop();
        var context = NewContext(Api(loop), About.Title);
        // No name means the default server. A negative result means that connecting failed at
        // once.
        if (Connect(context, null, 0, 0) == 0)
        {
            // States below Ready are steps of connecting, those above it mean failed or ended, so
            // both outcomes leave the loop.
            while (State(context) < Ready && Iterate(loop, Wait, 0) >= 0) { }
            if (State(context) == Ready)
            {
                // The address of a local variable will do, as this method stays here while the
                // loop below fetches the answer.
                var question = AskServer(context, &OnAnswer, &lacks);
                while (OperationState(question) == Running && Iterate(loop, Wait, 0) >= 0) { }
                Forget(question);
            }
            Disconnect(context);
        }
        // The context uses the loop's functions, so it goes before the loop.
        Release(context);
        Free(loop);
        return lacks;
    }

    /// <summary>
    /// The server is null when the question failed. Output points to the name of the default output
    /// and is 0 without one.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void OnAnswer(nint context, Server* server, bool* lacks) => *lacks = server != null && server->Output == 0;

    /// <summary>The first fields of pa_server_info.</summary>
    [StructLayout(LayoutKind.Sequential)]
    struct Server
    {
        /// <summary>
        /// Order and sizes must match the C struct, or Output is read from the wrong place. With 64
        /// bits, four pointers take 32 bytes, the three numbers end at 44, and Output is aligned to
        /// 48.
        /// </summary>
        public nint User, Host, Version, Name;
        public int Format, Rate, Channels;
        public nint Output;
    }

    [LibraryImport(Library, EntryPoint = "pa_mainloop_new")]
    private static partial nint NewLoop();

    [LibraryImport(Library, EntryPoint = "pa_mainloop_get_api")]
    private static partial nint Api(nint loop);

    [LibraryImport(Library, EntryPoint = "pa_mainloop_iterate")]
    private static partial int Iterate(nint loop, int wait, nint result);

    [LibraryImport(Library, EntryPoint = "pa_mainloop_free")]
    private static partial void Free(nint loop);

    [LibraryImport(Library, EntryPoint = "pa_context_new", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint NewContext(nint api, string name);

    [LibraryImport(Library, EntryPoint = "pa_context_connect", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Connect(nint context, string? server, int flags, nint spawn);

    [LibraryImport(Library, EntryPoint = "pa_context_get_state")]
    private static partial int State(nint context);

    [LibraryImport(Library, EntryPoint = "pa_context_get_server_info")]
    private static partial nint AskServer(nint context, delegate* unmanaged[Cdecl]<nint, Server*, bool*, void> answer, bool* lacks);

    [LibraryImport(Library, EntryPoint = "pa_context_disconnect")]
    private static partial void Disconnect(nint context);

    [LibraryImport(Library, EntryPoint = "pa_context_unref")]
    private static partial void Release(nint context);

    [LibraryImport(Library, EntryPoint = "pa_operation_get_state")]
    private static partial int OperationState(nint question);

    [LibraryImport(Library, EntryPoint = "pa_operation_unref")]
    private static partial void Forget(nint question);
}
