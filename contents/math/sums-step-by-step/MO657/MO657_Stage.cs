namespace Tovana.Contents.Math.MO657.Scripts;

/// <summary>The child feeds the bin until it has had as many blocks as it asked for, and sees, or writes, how many are left.</summary>
public sealed class MO657_Stage : StageBase
{
    private const int ResultPart = 4, TakenPart = 2, Ten = 10, SlipsBetweenHints = 3;
    private const float Small = 0.62f, MakeRoomSeconds = 1, ReturnSeconds = 0.5f, SmallX = -400, SwellApart = 0.6f, SizeInHand = 1.3f;

    public MO657_Round round = null!;

    /// <summary>The written problem.</summary>
    public Formula targetNumber = null!;

    /// <summary>Holds the blocks, so that all of them can make room for the pad.</summary>
    public Node stackBlockParent = null!;

    public Blocks blocks = null!;
    public MO657_Bin TrashBox = null!;
    public HandWrite? handWrite;
    public ParticleSystem fx_correct = null!, stageClear = null!;

    private bool _isHandWriting;

    /// <summary>What whoever counts a rod as one writes.</summary>
    private string AllAsOnes => $"{blocks.Rods.Count + blocks.Ones.Count}";

    // Its hints speak by themselves.
    public MO657_Stage() => noReactionGuideAttachMindSet = false;

    public override void OpenTurn(string task)
    {
        base.OpenTurn(task);
        if (IsFirstStage)
            ShowHow(alsoWhich: true);
    }

    protected override Task Run()
    {
        TrashBox.Place.Takes = IsWanted;
        foreach (var block in blocks.Rods.Concat(blocks.Ones))
            MakeLoose(block);
        if (IsFirstStage)
            blocks.Rods[0].Pulse(1.2f);
        TellAndAsk(TrashBox.RollIn(), Wish, round.Task);
        return Task.CompletedTask;
    }

    /// <summary>The numbers that count swell when the task begins.</summary>
    private async Task Wish()
    {
        await Say(round.Wish);
        await Pause(0.5f);
        targetNumber.Parts[0].Pulse(1.3f);
        targetNumber.Parts[TakenPart].Pulse(1.3f, times: 2).After(SwellApart);
    }

    protected override void OnCreate()
    {
        targetNumber.Ask(ResultPart);
        if (handWrite is not null)
        {
            handWrite.Node.IsSwitchedOn = false;
            handWrite.OnWrong += Explain;
        }
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (_isHandWriting)
        {
            // Three rods may pass for three blocks, and the keys still wait for the zero of thirty.
            if (handWrite!.IsKeypad && handWrite.keypad.Entered == AllAsOnes)
                await SoundLoader.Say(MO657_SoundKey.RodsAreTens, token);
            await handWrite.Remind(MO657_SoundKey.kr_mo657_na3_16_01_Rest, token);
        }
        else
        {
            foreach (var block in blocks.Rods.Concat(blocks.Ones))
                block.Pulse(1.1f, 0.5f, 2);
            await Remind(round.Task, token);
            await Hint(token);
        }
    }

    /// <summary>The bin has rolled away by then.</summary>
    protected override Task RepeatTask(CancellationToken token) => _isHandWriting ? Remind(MO657_SoundKey.kr_mo657_na3_16_01_Rest, token) : base.RepeatTask(token);

    protected override bool CountsSlips => true;

    protected override float SecondsUntilBack => 0.5f;

    private void MakeLoose(Node block)
    {
        block.Area(new(blocks.Size * (IsRod(block) ? Ten : Blocks.LongRowStep), blocks.Size * Blocks.LongRowStep));
        var piece = block.Add<LoosePiece>();
        piece.ChangesInHand(SizeInHand);
        piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlayFromKey(MO657_SoundKey.mo503_03_touch);
        piece.OnDragEvent += (pointer, _) => TrashBox.Look(TrashBox.Node.Get<Collider>()!.Contains(pointer.WorldPosition.AsVector2()));
        piece.Dropped += Judge;
    }

    private bool IsRod(Node block) => blocks.Rods.Contains(block);

    /// <summary>Whether as many rods, or as many ones, are left as there should be, and more.</summary>
    private bool IsWanted(LoosePiece piece) => IsRod(piece.Node) ? blocks.Rods.Count > round.Left / Ten : blocks.Ones.Count > round.Left % Ten;

    private void Judge(Drop drop)
    {
        var block = drop.Piece.Node;
        SoundLoader.PlaySfxFromKey(MO657_SoundKey.mn607_09_whoosh);
        if (drop.IsRight)
        {
            Hit();
            blocks.Remove(block);
            var (eaten, isEnough) = (round.Whole - blocks.Number, blocks.Number == round.Left);
            if (isEnough)
                Interact!.CanInteract = false;
            drop.Piece.Settled += () => Eat(block, eaten, isEnough);
            return;
        }
        SoundLoader.PlayFromKey(MO657_SoundKey.MO406_impact_03);
        TrashBox.Look(isOver: false);
        MissAndHelp();
        if (drop.Place is not null || Misses % SlipsBetweenHints == 0)
            targetNumber.Parts[TakenPart].Pulse(1.3f);
        if (drop.Place is null)
            return;
        TrashBox.Refuse();
        // The first time it is enough to see what it wants.
        if (IsFirstStage)
            return;
        // Whoever is just being encouraged isn't interrupted. The count of the last block is.
        SoundLoader.StopSaying(SpokenNumber.KeyOf(round.Whole - blocks.Number));
        SoundLoader.PlayFromKeyIfNonePlaying(IsRod(block) ? MO657_SoundKey.kr_mo657_na3_06 : MO657_SoundKey.kr_mo657_na3_11);
    }

    private void Eat(Node block, int eaten, bool isEnough)
    {
        SoundLoader.PlayFromKey(MO657_SoundKey.ld401_02_eat);
        TrashBox.Eat(block, eaten);
        var said = SpokenNumber.Say(eaten);
        if (isEnough)
            Finish(said).Forget();
    }

    private async Task Finish(float said)
    {
        blocks.Fasten();
        await Pause(said);
        fx_correct.PlayOnce(TrashBox.Node.Position + new Vector3(0, 200, 0));
        SoundLoader.PlayFromKey(MO657_SoundKey.mn412_step_clear__2_2);
        if (handWrite is null)
            targetNumber.Show(ResultPart);
        await blocks.Tidy();
        if (handWrite is not null)
            await Write(handWrite);
        await targetNumber.Read(Visit);
        if (!IsLastStage)
            stageClear.PlayOnce();
        await CompleteStage(MO657_SoundKey.MO406_success_02);
    }

    /// <summary>Some write how many the bin has had, count a rod as one, or add.</summary>
    private void Explain(string written)
    {
        if (written == $"{round.Taken}")
            SoundLoader.PlayFromKey(MO657_SoundKey.WasEaten);
        else if (written == AllAsOnes)
            SoundLoader.PlayFromKey(MO657_SoundKey.RodIsTen);
        else if (written == $"{round.Whole + round.Taken}")
            SoundLoader.PlayFromKey(MO657_SoundKey.Added);
    }

    /// <summary>The blocks make room for the pad, and come back.</summary>
    private async Task Write(HandWrite pad)
    {
        var place = stackBlockParent.LocalPosition;
        stackBlockParent.ScaleTo(Small, MakeRoomSeconds);
        stackBlockParent.MoveLocalTo(new Vector3(SmallX, 0, 0), MakeRoomSeconds).Ease(Ease.InOutQuad);
        SoundLoader.PlayFromKey(MO657_SoundKey.kr_mo657_na3_16_01);
        await TrashBox.RollAway();
        _isHandWriting = true;
        using var solved = StageResult!.correctCount.Skip(1).Subscribe(_ => targetNumber.Show(ResultPart));
        await pad.AskFromBelow($"{round.Left}", MO657_SoundKey.mn412_step_clear__2_2);
        _isHandWriting = false;
        TrashBox.RollIn().Forget();
        stackBlockParent.ScaleTo(1, ReturnSeconds);
        await stackBlockParent.MoveLocalTo(place, ReturnSeconds).Ease(Ease.InOutQuad).Finished(Visit);
    }
}
