namespace Tovana.Common.Script.Manager;

/// <summary>A video could not be checked or fetched.</summary>
public sealed class VideoException : ManagerException
{
    public VideoException(string errorMessage)
        : base(errorMessage) { }

    public VideoException(ManagerExceptionType errorType)
        : base(errorType) { }

    /// <summary>What exactly went wrong, for reports.</summary>
    public string? message { get; init; }

    public override string Message => message ?? base.Message;
}
