namespace Tovana.Contents.Math.MS405.Scripts;

/// <summary>The child puts toys into a box with a sloping floor, and sees which ones roll. All fall to where the device is tilted.</summary>
public sealed class MS405_TiltStage : AskingStage, IKnowsNextMoves
{
    private const float Strength = 1200, BounceSpeed = 50, BetweenBounces = 0.449f;

    /// <summary>A device that lies flat doesn't tell where below is, and a weak reading tells nothing.</summary>
    private const float Flat = 0.0028f, Weak = 0.1f;

    /// <summary>So long after it has landed one sees whether something rolls: then it has gone as far as this.</summary>
    private const float SecondsToRoll = 1.4f, Rolled = 50;

    /// <summary>Nothing begins to roll on a slope that is less steep: whoever holds the device aslant can make it level.</summary>
    private const float Steep = 0.08f;

    /// <summary>So many are a lot.</summary>
    private const int Lot = 3;

    /// <summary>What the hand puts into the box, and where.</summary>
    private static readonly (int Spot, float X)[] s_moves = [(0, -350), (1, 100), (2, -150), (1, -350)];

    /// <summary>What the child has heard of its toys already.</summary>
    private readonly HashSet<string> _told = [];

    public SolidShelf shelf = null!;
    public SkeletonRenderer bimo = null!;
    public ParticleSystem clear = null!;

    private double _nextBounce;
    private bool _wasTilted, _isDone;
    private int _rolled;

    /// <summary>Whether the slope is held so that it doesn't lean any more.</summary>
    private bool IsLevel
    {
        get
        {
            var (rise, run) = MathF.SinCos(float.DegreesToRadians(shelf.lean));
            return shelf.AtSite is [.., var last] && MathF.Abs(Vector2.Dot(last.Body.Pull, new(run, rise))) < Steep * last.Body.Pull.Length();
        }
    }

    private int Brought => StageResult!.correctCount.Value;

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (Interact is not { CanInteractAndNotInteracting: true })
            return [];
        if (Brought < s_moves.Length)
            return [Bring()];
        return [_wasTilted ? new Move.Confirm() : new Move.Tilt(new(-0.8f, -0.6f), 1.5f)];
    }

    protected override Task Run()
    {
        shelf.Brought += solid => Count(solid).Forget();
        task = MS405_SoundKey.kr_ms405_na3_14;
        GiveTask(task);
        return Task.CompletedTask;
    }

    /// <summary>Whoever waits may always try one more.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await Remind(task, token);
        if (HandGuideUtils.Show(shareData?.HandGuide, Bring()) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    protected override void OnFixedUpdate()
    {
        var tilt = Game.Input.Tilt.CurrentValue;
        var isClear = 1 - MathF.Abs(tilt.Z) >= Flat && tilt.Length() >= Weak;
        _wasTilted |= isClear && MathF.Abs(tilt.X) > Weak;
        foreach (var solid in shelf.AtSite)
            solid.Body.Pull = Strength * (isClear ? tilt.AsVector2() : -Vector2.UnitY);
    }

    private Move.Drag Bring()
    {
        var (spot, x) = s_moves[Brought % s_moves.Length];
        return new(shelf.OnShelf[spot].Node, () => new(x, 60, 0));
    }

    private async Task Count(FallingSolid solid)
    {
        solid.Body.Knocked += Bounce;
        solid.Landed += () => Watch(solid).Forget();
        Hit();
        bimo.State.PlayOnce("happy");
        if (Brought > 1)
            return;
        End().Forget();
        await Say(MS405_SoundKey.kr_ms405_na3_15);
    }

    /// <summary>Says whether the first one has rolled, and always when something has kept one from rolling.</summary>
    private async Task Watch(FallingSolid solid)
    {
        var start = solid.Node.Position.X;
        await Pause(SecondsToRoll);
        if (_isDone || !solid.IsAlive || solid.Piece.IsDragging)
            return;
        var (isRound, hasMoved) = (solid.Pose.IsRound, MathF.Abs(solid.Node.Position.X - start) > Rolled);
        if (isRound && hasMoved)
            _rolled++;
        // Whoever has brought the next one looks at that.
        if (shelf.AtSite[^1] != solid)
            return;
        var line = isRound && !hasMoved ? IsLevel ? MS405_SoundKey.IsLevel : MS405_SoundKey.InTheWay : Brought == 1 && isRound == hasMoved ? MS405_SoundKey.OnSlope(solid.Pose) : "";
        if (!SoundManager.Instance.IsPlayingNar && (line == MS405_SoundKey.InTheWay || _told.Add(line)))
            await Say(line);
        if (Brought == 1 && !_isDone && _told.Add(MS405_SoundKey.TryOthers))
            await Say(MS405_SoundKey.TryOthers);
    }

    private void Bounce(Knock knock)
    {
        if (knock.Speed < BounceSpeed || Game.Clock.Time < _nextBounce)
            return;
        _nextBounce = Game.Clock.Time + BetweenBounces;
        SoundLoader.PlaySfxFromKey(MS405_SoundKey.ld602_02_bounce_01);
    }

    private async Task End()
    {
        await this.UntilDone(MS405_SoundKey.kr_mn452_na_01_b, Visit);
        _isDone = true;
        bimo.State.Set(0, "dance", loop: true);
        clear.PlayOnce();
        SoundLoader.PlaySfxFromKey(MS405_SoundKey.mn607_07_marimba_02);
        await Say(_rolled >= Lot ? MS405_SoundKey.kr_ms405_na3_16 : MS405_SoundKey.FewRolled);
        await Pause(0.5f);
        CompleteStage();
    }
}
