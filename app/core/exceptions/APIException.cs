namespace Tovana.Common.Script.Manager;

/// <summary>A request to the server, or a list from it, failed.</summary>
public sealed class APIException : ManagerException
{
    public APIException(string errorMessage)
        : base(errorMessage) { }

    public APIException(ManagerExceptionType errorType)
        : base(errorType) { }
}
