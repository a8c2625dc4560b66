namespace Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript;

/// <summary>Who goes over the map and does what the script says.</summary>
public abstract class PlavoEventScript_MainObject : Component
{
    /// <summary>Goes by so much.</summary>
    public abstract Tween Go(Vector2 way, float seconds);

    /// <summary>Shows that it can't go on.</summary>
    public abstract void Fail();

    /// <summary>As at the beginning of a run.</summary>
    public abstract void ResetObject();
}
