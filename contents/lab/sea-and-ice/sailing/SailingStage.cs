namespace Tovana.Contents.Exp;

/// <summary>
/// The whale ship sails over the sea, as long as the child holds an arrow, and swallows what floats there. Near the end it sails on by itself.
/// </summary>
public abstract class SailingStage : SeaStage
{
    /// <summary>From one remark to the next.</summary>
    private const float BreathSeconds = 0.5f;

    private const float ShipSize = 0.68f, Mouth = 325, First = 1300, Apart = 980;

    /// <summary>So far before the last piece the ship comes to rest: that one it swallows by itself.</summary>
    private const float BeforeLast = 100;

    private const int Before = 20, Spout = 110;

    private static readonly Vector2 s_blowhole = new(300, 325);

    private ParticleSystem _spout = null!;

    /// <summary>What floats in the ship's way, in its order.</summary>
    public IReadOnlyList<FloatingRubbish> trashAniItem = [];

    /// <summary>Who sails along.</summary>
    public SkeletonRenderer bimoAni = null!, dozoAni = null!;

    /// <summary>How many pieces are inside the ship.</summary>
    public int Swallowed { get; private set; }

    /// <summary>Puts ship, friends and rubbish onto the sea.</summary>
    internal void Lay(Backdrop sea, IReadOnlyList<Picture> rubbish)
    {
        Launch(sea, OpenVehicles.WhaleShip(), ShipSize, First + ((rubbish.Count - 1) * Apart) - BeforeLast);
        (dozoAni, bimoAni) = (Ship.Seat(Cast.Dozo, 0), Ship.Seat(Cast.Bimo, 1));
        _spout = Ship.Front.Bone("frame").Effect(Particles.Splash, "spout", s_blowhole, Spout);
        var water = Road.WaterOf(sea);
        trashAniItem = [.. rubbish.Select((look, i) => FloatingRubbish.Add(Node, look, new(First + (i * Apart), Road.Lane), water, Before))];
    }

    /// <summary>So long after the mouth has closed a piece counts.</summary>
    protected virtual float SlideSeconds => 0;

    protected override DriveTouch CreateTouch()
    {
        var touch = base.CreateTouch();
        foreach (var piece in trashAniItem)
            drive.Meet(piece.Node.Position.X - Mouth, float.MaxValue, () => Swallow(piece).Forget());
        return touch;
    }

    /// <summary>Says one line after the other while the ship sails, each as soon as so many pieces are inside.</summary>
    protected async Task TellOnTheWay(params IReadOnlyList<(int Pieces, string Line)> lines)
    {
        foreach (var (pieces, line) in lines)
        {
            await Wait.Until(() => Swallowed >= pieces && !SoundManager.Instance.IsPlayingNar, Visit);
            await Say(line);
            if (line != lines[^1].Line)
                await Pause(BreathSeconds);
        }
    }

    /// <summary>One more piece is inside.</summary>
    protected virtual void Count(int pieces)
    {
    }

    private async Task Swallow(FloatingRubbish piece)
    {
        if (piece.IsTaken)
            return;
        Ship.Front.State.Set(1, "work");
        await piece.GoInto(Ship, Visit);
        _spout.PlayOnce();
        await Pause(SlideSeconds);
        Swallowed++;
        Count(Swallowed);
    }
}
