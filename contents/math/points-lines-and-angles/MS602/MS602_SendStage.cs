/*
 * Lets the child drag three pieces from a board to planets and tap each rocket to launch it, one
 * ship at a time. Run raises the board and ties drops to Land and taps to Fly. Land stores the
 * ship in _waiting and locks the other pieces; Fly draws the line, clears _waiting and unlocks
 * what is left. This goes round until no piece is loose, and then the stage completes.
 */
namespace Tovana.Contents.Math.MS602;

/// <summary>The child carries rockets to planets of its choice, and sends them off.</summary>
public sealed class MS602_SendStage : AskingStage, IKnowsNextMoves
{
    private const float Upwards = 90, Below = 320, RiseSeconds = 1, LandingSeconds = 0.3f;

    /// <summary>What lies on the board; each has its rockets with it.</summary>
    public List<LoosePiece> pieces = [];

    public List<DropPlace> planets = [];

    /// <summary>It comes up with all that lies on it.</summary>
    public Node board = null!;

    /// <summary>
    /// The ship that stands on a planet, from its drop until its line is solid; null while a piece
    /// may be dropped.
    /// </summary>
    private MS602_Spaceship? _waiting;
    private ParticleSystem _sparks = null!;

    private IEnumerable<Node> OnBoard => pieces.Select(static piece => piece.Node).Append(board);

    protected override IEnumerable<Node> Choices => _waiting?.rockets.Select(static rocket => rocket.Node) ?? [];

    /// <summary>Any planet will do, and of two rockets either.</summary>
    protected override bool IsAllRight => true;

    protected override bool CountsSlips => true;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _waiting is { } ship && Interact!.CanInteract ? [new Move.Tap(ship.rockets[0].Node)] : [];

    protected override async Task Run()
    {
        foreach (var piece in pieces)
        {
            var ship = piece.Node.Get<MS602_Spaceship>()!;
            // Both handlers are tied once for all ships; a rocket can't be tapped before Land
            // turns its box on.
            piece.Dropped += drop => Land(ship, drop).Forget();
            foreach (var rocket in ship.rockets)
                WhenTapped(rocket.Node, () => Fly(ship).Forget());
        }
        foreach (var node in OnBoard)
            node.MoveBy(new(0, Below), RiseSeconds).Ease(Ease.OutQuad);
        await Pause(RiseSeconds);
        task = MS602_SoundKey.kr_ms602_na3_12;
        GiveTask(task);
    }

    protected override void OnCreate()
    {
        _sparks = Node.Effect(Particles.Burst, order: 60);
        foreach (var ship in pieces.Select(static piece => piece.Node.Get<MS602_Spaceship>()!))
        {
            ship.line.Node.IsSwitchedOn = false;
            SetTouchable(ship, false);
        }
        // A second check beside the boxes that are turned off: no planet takes a piece while a
        // ship waits.
        foreach (var planet in planets)
            planet.Takes = _ => _waiting is null;
        // Lowered by just as much as Run raises it, so the board ends where it was built.
        foreach (var node in OnBoard)
            node.LocalPosition -= new Vector3(0, Below, 0);
    }

    private static void SetTouchable(MS602_Spaceship ship, bool isTouchable)
    {
        foreach (var rocket in ship.rockets)
            rocket.Node.Get<BoxCollider>()!.Enabled = isTouchable;
    }

    private async Task Land(MS602_Spaceship ship, Drop drop)
    {
        // A wrong drop changes neither _waiting nor the boxes, so the child can try again.
        if (!drop.IsRight)
        {
            SoundLoader.PlaySfxFromKey(MS602_SoundKey.ld401_03_fail);
            await MissAndReply("");
            return;
        }
        CloseTurn();
        Hit();
        _waiting = ship;
        SoundLoader.PlaySfxFromKey(MS602_SoundKey.e0263_13_clear);
        SetPiecesTouchable(false);
        var planet = drop.Place!;
        // With a target, the ship aims there and Upwards has no effect; a ray and a straight line
        // go straight up.
        ship.Land(planet.Node, ship.Kind == LineKind.Segment ? FindNearest(planet).Node : null, Upwards, LandingSeconds);
        await Pause(LandingSeconds);
        ship.Settle();
        // Only after the landing, so that a rocket can't be sent off in midair.
        SetTouchable(ship, true);
        task = ship.rockets.Length > 1 ? MS602_SoundKey.TouchOne : MS602_SoundKey.kr_ms602_na3_02;
        if (ship.Kind == LineKind.Segment)
            TellAndAsk(MS602_SoundKey.ToOther, task);
        else
            GiveTask(task);
    }

    private async Task Fly(MS602_Spaceship ship)
    {
        CloseTurn();
        Hit();
        // Turned off before the first wait, so a second tap can't start the same flight again.
        SetTouchable(ship, false);
        ship.Fly();
        await Pause(MS602_Spaceship.FlightSeconds);
        _sparks.PlayOnce(new(ship.line.Middle, 0));
        ship.Harden();
        // Two lines become one at once; one line is there when all of it is solid.
        if (ship.Kind == LineKind.Straight)
            SoundLoader.PlaySfxFromKey(MS602_SoundKey.c0662_upgrade_4);
        // Harden shrinks the used planets during this time and then switches them off, so they are
        // gone before the next piece is free.
        await Pause(MS602_Spaceship.HardeningSeconds);
        if (ship.Kind != LineKind.Straight)
            SoundLoader.PlaySfxFromKey(MS602_SoundKey.c0662_upgrade_4);
        ship.line.Swell(2);
        // Cleared before the pieces are unlocked, since planets refuse a drop as long as it is
        // set.
        _waiting = null;
        SetPiecesTouchable(true);
        if (pieces.Exists(static piece => piece.IsLoose))
        {
            task = MS602_SoundKey.NextRocket;
            TellAndAsk(MS602_SoundKey.NameOf(ship.Kind), task);
            return;
        }
        await Say(MS602_SoundKey.NameOf(ship.Kind));
        await Pause(1);
        await CompleteStage(MS602_SoundKey.mn616_stageclear_3);
    }

    /// <summary>While a rocket waits on its planet, all others wait on the board.</summary>
    private void SetPiecesTouchable(bool isTouchable)
    {
        // A piece that already has a place stays locked, even when the others are freed.
        foreach (var piece in pieces)
            piece.Enabled = piece.Node.Get<BoxCollider>()!.Enabled = isTouchable && piece.Place is null;
        foreach (var planet in planets)
            planet.Node.Get<BoxCollider>()!.Enabled = isTouchable;
    }

    /// <summary>
    /// Planets that were used are switched off and don't count. Even if the segment comes last, the
    /// other two ships have used only two of five, so a target remains. Of two equally near, the
    /// earlier in the list wins.
    /// </summary>
    private DropPlace FindNearest(DropPlace planet) => planets
        .Where(other => other != planet && other.Node.IsSwitchedOn)
        .MinBy(other => Vector3.Distance(other.Node.Position, planet.Node.Position))!;
}
