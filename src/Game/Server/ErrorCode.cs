namespace Game;

/// <summary>The result code in each answer of the game server.</summary>
public enum ErrorCode
{
    Success = 200,
    Time_Out = 399,
    Maintain = 401,
    None_Enemy = 402,
    Normal_Error = 404,
    Change_Name = 406,
    Version_Old = 407,
    Login_Required = 408,
    /// <summary>The success of some other routes.</summary>
    Server_Success = 500,
    Server_Error_Pass = 501,
    Server_User_Not_Exist = 502,
    Server_Normal_Error = 504,
    /// <summary>No server has answered, or the answer can't be read.</summary>
    Disconnect = 999,
}
