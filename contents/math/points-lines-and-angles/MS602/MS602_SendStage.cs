namespace Tovana.Contents.Math.MS602;

/// <summary>The child carries rockets to planets of its choice, and sends them off.</summary>
public sealed class MS602_SendStage : AskingStage, IKnowsNextMoves
{
    private const float Upwards = 90;

    /// <summary>What lies on the board; each has its rockets with it.</summary>
    public List<LoosePiece> pieces = [];

    public List<DropPlace> planets = [];

    private MS602_Spaceship? _waiting;
    private ParticleSystem _sparks = null!;

    protected override IEnumerable<Node> Choices => _waiting?.rockets.Select(static rocket => rocket.Node) ?? [];

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _waiting is { } ship && Interact!.CanInteract ? [new Move.Tap(ship.rockets[0].Node)] : [];

    protected override Task Run()
    {
        foreach (var piece in pieces)
        {
            var ship = piece.Node.Get<MS602_Spaceship>()!;
            piece.Dropped += drop => Land(ship, drop).Forget();
            foreach (var rocket in ship.rockets)
                WhenTapped(rocket.Node, () => Fly(ship).Forget());
        }
        return Ask(MS602_SoundKey.kr_ms602_na3_12);
    }

    protected override void OnCreate()
    {
        _sparks = Node.Effect(Particles.Burst, order: 60);
        foreach (var ship in pieces.Select(static piece => piece.Node.Get<MS602_Spaceship>()!))
        {
            ship.line.Node.IsSwitchedOn = false;
            SetTouchable(ship, false);
        }
        foreach (var planet in planets)
            planet.Takes = _ => _waiting is null;
    }

    private static void SetTouchable(MS602_Spaceship ship, bool isTouchable)
    {
        foreach (var rocket in ship.rockets)
            rocket.Node.Get<BoxCollider>()!.Enabled = isTouchable;
    }

    private Task Ask(string line)
    {
        task = line;
        GiveTask(line);
        return Task.CompletedTask;
    }

    private async Task Land(MS602_Spaceship ship, Drop drop)
    {
        if (!drop.IsRight)
            return;
        CloseTurn();
        Hit();
        _waiting = ship;
        SoundLoader.PlaySfxFromKey(MS602_SoundKey.e0263_13_clear);
        SetPiecesTouchable(false);
        await Pause(0.3f);
        var planet = drop.Place!;
        ship.Land(planet.Node, ship.Kind == LineKind.Segment ? FindNearest(planet).Node : null, Upwards, 0.8f);
        await Pause(0.8f);
        ship.Settle();
        SetTouchable(ship, true);
        await Ask(ship.rockets.Length > 1 ? MS602_SoundKey.TouchOne : ship.Kind == LineKind.Segment ? MS602_SoundKey.ToOther : MS602_SoundKey.kr_ms602_na3_02);
    }

    private async Task Fly(MS602_Spaceship ship)
    {
        CloseTurn();
        Hit();
        SetTouchable(ship, false);
        ship.Fly();
        await Pause(MS602_Spaceship.FlightSeconds);
        SoundLoader.PlaySfxFromKey(MS602_SoundKey.c0662_upgrade_4);
        ship.Harden();
        await Pause(MS602_Spaceship.HardeningSeconds);
        ship.line.Swell(2);
        _sparks.PlayOnce(new(ship.line.Middle, 0));
        _waiting = null;
        SetPiecesTouchable(true);
        if (pieces.Exists(static piece => piece.IsLoose))
        {
            task = MS602_SoundKey.NextRocket;
            TellAndAsk(MS602_SoundKey.NameOf(ship.Kind), task);
            return;
        }
        await Say(MS602_SoundKey.NameOf(ship.Kind));
        SoundLoader.PlaySfxFromKey(MS602_SoundKey.mn616_stageclear_3);
        await Pause(1);
        CompleteStage();
    }

    /// <summary>While a rocket waits on its planet, all others wait on the board.</summary>
    private void SetPiecesTouchable(bool isTouchable)
    {
        foreach (var piece in pieces)
            piece.Enabled = piece.Node.Get<BoxCollider>()!.Enabled = isTouchable && piece.Place is null;
        foreach (var planet in planets)
            planet.Node.Get<BoxCollider>()!.Enabled = isTouchable;
    }

    private DropPlace FindNearest(DropPlace planet) => planets
        .Where(other => other != planet && other.Node.IsSwitchedOn)
        .MinBy(other => Vector3.Distance(other.Node.Position, planet.Node.Position))!;
}
