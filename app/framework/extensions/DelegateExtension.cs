namespace Tovana.Common.Extensions;

/// <summary>Looks into events.</summary>
public static class DelegateExtension
{
    /// <summary>Whether this is one of those who are called.</summary>
    public static bool ExContains(this Delegate? @delegate, Delegate value) => @delegate?.GetInvocationList().Contains(value) == true;
}
