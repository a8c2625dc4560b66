namespace Tovana.Stock;

/// <summary>What somebody in a storyboard has in hand, on the head or in mind.</summary>
public static class Props
{
    /// <summary>Takes a thing in hand, or puts it away.</summary>
    public static Actor Hold(this Actor who, Picture? thing, float height = 120) => who.Do(() => who.Figure.Hold(thing, height));

    /// <summary>Puts on a hat, or takes it off.</summary>
    public static Actor Wear(this Actor who, Picture? hat, float? width = null) => who.Do(() => who.Figure.Wear(hat, width));

    /// <summary>Puts a helmet of glass on for space, or takes it off.</summary>
    public static Actor WearSpaceHelmet(this Actor who, bool isOn = true) => who.Do(() => SpaceSuit.PutHelmetOn(who.Figure.Skeleton, isOn));

    /// <summary>Shows in a bubble what somebody thinks of or talks about, until there is something else or nothing any more.</summary>
    public static Actor Think(this Actor who, Picture? thing) => who.Do(() => ThoughtBubble.Show(who.Figure, thing));
}
