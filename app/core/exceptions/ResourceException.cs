namespace Tovana.Common.Script.Manager;

/// <summary>A scene or its content could not be loaded.</summary>
public sealed class ResourceException : ManagerException
{
    public ResourceException(string errorMessage)
        : base(errorMessage) { }

    public ResourceException(ManagerExceptionType errorType)
        : base(errorType) { }
}
