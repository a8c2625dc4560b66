/*
 * Prepares a component so that its effect shows within the given seconds; BehaviourSheet.Show
 * hands over whatever isn't a Motion. Begin first fills in what the kind needs, such as an end
 * point or a bee from Bee to follow. Then a Way gets its length and is started, while followers
 * move in their own late update.
 */
namespace Tovana.Modules.Pabbo;

/// <summary>What a way or a follower needs to show what it does.</summary>
internal static class BehaviourExample
{
    private const float Aside = 45, Above = 110;

    public static void Begin(Component own, float seconds)
    {
        switch (own)
        {
            case PabboTranslate glide:
                (glide.local, glide.vAutoFrom, glide.vAutoTo) = (true, new(-Aside, 0), new(Aside, 0));
                break;
            case PabboFlick flight:
                (flight.vEnd, flight.fHeight) = (new(own.Node.Position.X + Aside, own.Node.Position.Y), Aside);
                break;
            case PabboScaleChange change:
                change.vScale = new(-1, 1);
                break;
            case PabboColor paint:
                paint.color = Colors.Blue;
                break;
            case PabboTracking tracking:
                (tracking.m_target, tracking.freezeAxis) = (Bee(own.Node, seconds), (false, true));
                break;
            case PabboAttach attach:
                attach.ON(Bee(own.Node, seconds));
                break;
            case PositionFollower follower:
                follower.target = Bee(own.Node, seconds);
                break;
            case RotationFollower follower:
                follower.target = Bee(own.Node, seconds);
                // The bee only flies to and fro, and this follower copies nothing but rotation, so
                // the bee must turn too.
                follower.target.PunchTurn(60, seconds).Repeat();
                break;
            case ScaleFollower follower:
                follower.target = Bee(own.Node, seconds);
                follower.target.Pulse(2, seconds).Repeat();
                break;
            case PabboLookAt look:
                (look.m_target, look.fAngle) = (Bee(own.Node, seconds), 90);
                break;
            case PabboLerpMove:
                // The parent moves, because this follower trails behind its parent and overwrites
                // its own position each frame.
                own.Node.Parent!.MoveBy(new(Aside, 0), seconds / 4).BackAndForth();
                break;
            case PabboSpring:
                own.Node.MoveBy(new(Aside, 0), 0);
                break;
        }
        if (own is Way way)
        {
            // Replaces lengths set in constructors, such as 0.5 in PabboChubby, before Make reads
            // them.
            way.fTime = seconds;
            way.ON();
        }
    }

    /// <summary>Somebody who flies about beside the thing.</summary>
    private static Node Bee(Node thing, float seconds)
    {
        // Hangs beside the thing, not below it, so that a follower doesn't move its own target.
        // The thing needs a parent.
        var bee = thing.Parent!.Picture(Pictures.Get("honeybee"), new(-Aside, Above), 50, order: 10).Node;
        bee.MoveBy(new(2 * Aside, 0), seconds / 2).Ease(Ease.InOutSine).BackAndForth();
        return bee;
    }
}
