namespace Tovana.Common.Script.Manager;

/// <summary>A failure in a manager: either of a known kind, or told by a text. The scene that catches it chooses the message to show.</summary>
public abstract class ManagerException : Exception
{
    protected ManagerException(string errorMessage) => ErrorMessage = errorMessage;

    protected ManagerException(ManagerExceptionType errorType) => ErrorType = errorType;

    public ManagerExceptionType ErrorType { get; }
    public string? ErrorMessage { get; }

    public override string Message => ErrorMessage ?? $"{ErrorType}";
}
