namespace Tovana.Common.Utils;

/// <summary>Makes things touchable, step by step: <c>SetUpBoxCollider2D(SetUpTrigger&lt;PointerClickTrigger&gt;(door)).Events</c>.</summary>
public static class ObservableTriggerUtils
{
    public static T SetUpTrigger<T>(Node gameObject) where T : Component, new()
    {
        ArgumentNullException.ThrowIfNull(gameObject);
        return gameObject.GetOrAdd<T>();
    }

    /// <summary>Gives it an area to touch, as large as what it shows.</summary>
    public static T SetUpBoxCollider2D<T>(T observableTriggerBase) where T : Component
    {
        observableTriggerBase.Node.GetOrAdd<BoxCollider>().IsTrigger = true;
        return observableTriggerBase;
    }

    /// <summary>Lets it report what it touches while it moves.</summary>
    public static T SetUpRigidbody2D<T>(T observableTriggerBase) where T : Component
    {
        observableTriggerBase.Node.GetOrAdd<Body>();
        return observableTriggerBase;
    }
}
