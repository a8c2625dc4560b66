namespace Tovana.Modules.RobotLessons;

/// <summary>Something that a robot learns from, or is tested with: a card, or somebody who stands there alive.</summary>
public sealed class LessonCard : Component
{
    /// <summary>What is to be seen on it: a value of the lecture's own.</summary>
    public object kind = null!;

    /// <summary>The key of what the robot says when it has looked at it: what one sees, and what that makes it.</summary>
    public string says = "";

    /// <summary>In what light the robot scans it, where that tells what comes of it.</summary>
    public Color? light;

    /// <summary>The key of what is said when it is brought to the pile of another kind.</summary>
    public string reason = "";

    /// <summary>A card to carry. It waits out of sight until a <see cref="CardTable"/> deals it.</summary>
    public static LessonCard Add(Node parent, Picture look, object kind, string says, string reason, int order)
    {
        var card = parent.Picture(look, default, order: order).Node;
        card.Area(look.Size);
        card.Add<LessonPiece>();
        return Make(card, kind, says, reason);
    }

    /// <summary>Makes whatever stands there already something to be scanned.</summary>
    public static LessonCard Make(Node thing, object kind, string says, string reason = "") =>
        thing.Add<LessonCard>(card => (card.kind, card.says, card.reason) = (kind, says, reason));
}
