namespace Tovana.Contents.Logic.LM602;

/// <summary>Who walks where, and through which doors.</summary>
/// <param name="Roof">Of the houses; none where the doors are in a wall.</param>
/// <param name="Doors">Their colours, from the left.</param>
/// <param name="Answer">The door that the first of them went through last, counted from 0.</param>
/// <param name="Look">What is said as they come.</param>
/// <param name="Told">What the first of them says when it is found.</param>
/// <param name="Walkers">The first one is asked for.</param>
public sealed record LM602_Round(Backdrop Where, HouseRoof? Roof, Color[] Doors, int Answer, string Look, string Question, string Told, params LM602_Walker[] Walkers)
{
    /// <summary>What the first of them has found behind the door, and brings along.</summary>
    public Picture? Found { get; init; }
}

/// <summary>Somebody on the way.</summary>
/// <param name="Fail">What is said when he is found instead of the right one; of the right one, that he has left this door.</param>
public sealed record LM602_Walker(SkeletonData Who, string Fail, params Step[] Way);
