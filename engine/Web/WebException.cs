namespace Tovana.Engine;

/// <summary>A request that was refused or never answered; then there is no answer.</summary>
public sealed class WebException : Exception
{
    public WebException(string message) : base(message) { }

    public WebException(string message, Exception inner) : base(message, inner) { }

    public WebException(string address, WebAnswer answer) : base($"{address} answers {answer.Status}.") => Answer = answer;

    public WebAnswer? Answer { get; }
}
