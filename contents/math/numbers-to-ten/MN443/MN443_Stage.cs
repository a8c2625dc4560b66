namespace Tovana.Contents.Math.MN443;

/// <summary>An animal gets a spot at each touch, until it has as many as it wants.</summary>
public sealed class MN443_Stage : StageBase, IKnowsNextMoves
{
    private const float Outside = 1500, ComeSeconds = 3, VoiceToNumber = 2, NumberToTask = 0.7f, SpotSeconds = 0.5f;

    private static readonly string[] s_joys = ["touch", "smile", "correct"];

    /// <summary>The skins "pattern01" to "pattern09" give it so many spots.</summary>
    public SkeletonRenderer animal = null!;

    /// <summary>How many it wants.</summary>
    public int spots;

    /// <summary>All that lies beside it.</summary>
    public Node ground = null!;

    /// <summary>Tells how many there are, below how many are wanted.</summary>
    public Node board = null!;
    public TextRenderer count = null!;
    public Node targetNumber = null!;
    public ParticleSystem clear = null!;

    /// <summary>How it comes.</summary>
    public Gait gait;

    /// <summary>The key of the animal's voice.</summary>
    public string voice = "";

    /// <summary>After how many seconds the animal calls: when it has come.</summary>
    public float callsAfter;

    private int _touches;

    protected override async Task Run()
    {
        WhenTapped(animal.Node, () => Touch().Forget());
        // Whoever comes down beside the animal has missed it, wherever the finger lifts.
        ground.Add<PointerDownTrigger>().Events.Where(_ => Interact is { CanInteractAndNotInteracting: true }).Subscribe(_ => MissAnimal()).AddTo(this);
        WhenTapped(board, () =>
        {
            targetNumber.Pulse(1.3f);
            SoundLoader.PlayFromKey(MN443_SoundKey.total_number[Index]);
        });
        WhenTapped(count.Node, () =>
        {
            count.Node.Pulse(1.3f);
            SoundLoader.PlayFromKey(MN443_SoundKey.stage_number_nar.Of(_touches));
        });
        if (!IsFirstStage)
            animal.GoBy(Outside, gait, Visit, ComeSeconds).Forget();
        await Pause(callsAfter);
        // Wings are heard on the way.
        if (gait != Gait.Fly)
        {
            SoundLoader.PlaySfxFromKey(voice);
            animal.State.PlayOnce("greeting");
        }
        await Pause(VoiceToNumber);
        targetNumber.Pulse(1.3f, 0.6f);
        SoundLoader.PlayFromKey(MN443_SoundKey.total_number[Index]);
        await Pause(NumberToTask);
        GiveTask(MN443_SoundKey.start_stage_nar[Index]);
    }

    protected override void OnCreate()
    {
        if (!IsFirstStage)
            animal.Node.Position -= new Vector3(Outside, 0, 0);
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? [new Move.Tap(animal.Node)] : [];

    /// <summary>A touch beside the animal gives it no spot.</summary>
    private void MissAnimal() => MissAndReply(MN443_SoundKey.beside[Index]).Forget();

    private async Task Touch()
    {
        Hit();
        _touches++;
        animal.State.PlayOnce(Game.Random.Pick(s_joys));
        animal.Skeleton.SetSkin($"pattern0{_touches}");
        count.Text = $"{_touches}";
        count.Node.Pulse(1.3f);
        var isDone = _touches == spots;
        // Each number is heard, however fast a child touches.
        Interact!.CanInteract = false;
        SoundLoader.PlayFromKey(MN443_SoundKey.stage_number_nar.Of(_touches));
        await Pause(SpotSeconds);
        if (!isDone)
        {
            ReopenTurn();
            return;
        }
        animal.State.Set(0, "clear", loop: true);
        await Pause(1);
        var said = Say(MN443_SoundKey.stage_clear_nar[Index]);
        if (!IsLastStage)
        {
            await Pause(1.5f);
            SoundLoader.PlaySfxFromKey(MN443_SoundKey.nextStep);
            clear.PlayOnce(seconds: 1);
            await Pause(1.5f);
        }
        await said;
        await CompleteStage(MN443_SoundKey.stageClear);
    }
}
