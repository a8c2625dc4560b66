namespace Tovana.Common.Extensions;

/// <summary>Looks into events.</summary>
public static class DelegateExtension
{
    /// <summary>Whether this is one of those who are called.</summary>
    public static bool ExContains(this Delegate? @delegate, Delegate value) => @delegate?.GetInvocationList().Contains(value) == true;

    /// <summary>Whether all rules allow it; they are asked in the order in which they were added, until one refuses.</summary>
    public static bool ExAgree<T>(this Func<T, bool>? rules, T subject)
    {
        foreach (var rule in Delegate.EnumerateInvocationList(rules))
            if (!rule(subject))
                return false;
        return true;
    }
}
