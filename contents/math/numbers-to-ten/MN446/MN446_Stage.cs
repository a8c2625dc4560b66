namespace Tovana.Contents.Math.MN446;

/// <summary>A tree full of fruit, and a box for ten. The child carries the fruit, or lets the woodpecker knock it down, and pushes the box below it.</summary>
public sealed class MN446_Stage : StageBase
{
    private const float Ground = -430, FallSeconds = 5, ComeSeconds = 2, Outside = 1400, MostAside = 330, HalfBox = 330, Rim = 130;

    private static readonly string[]
        s_tasks = [MN446_SoundKey.Stage1Nar, MN446_SoundKey.Stage2Nar, MN446_SoundKey.Stage3Nar, MN446_SoundKey.Stage4Nar],
        s_results = [MN446_SoundKey.Stage1ClearNar, MN446_SoundKey.Stage2ClearNar, MN446_SoundKey.Stage3ClearNar, MN446_SoundKey.Stage4ClearNar];

    public LoosePiece[] fruits = [];
    public DropPlace box = null!;
    public SkeletonRenderer woodPecker = null!;
    public Node tree = null!;

    /// <summary>The number on the box; it shines when the box is full.</summary>
    public TextRenderer numImage = null!;
    public ParticleSystem particleDone = null!;

    private Vector3 _place;
    private bool _isPecking;

    protected override void OnCreate()
    {
        _place = box.Node.LocalPosition;
        box.Node.LocalPosition += new Vector3(Outside, 0, 0);
        // It wakes up when it can be touched.
        woodPecker.State.Set(0, "sleep", loop: true);
    }

    protected override bool CountsSlips => true;
    protected override bool RingsAtEnd => true;

    protected override async Task Run()
    {
        foreach (var fruit in fruits)
        {
            fruit.KeepHome();
            fruit.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MN446_SoundKey.FruitDrag1);
            fruit.Dropped += Judge;
        }
        WhenTapped(woodPecker.Node, () =>
        {
            if (_isPecking)
                SoundLoader.PlaySfxFromKey(MN446_SoundKey.WoodPeckerTouch);
            else
                Peck().Forget();
        });
        SoundLoader.PlaySfxFromKey(MN446_SoundKey.BoxAppear);
        box.Node.MoveLocalTo(_place, ComeSeconds).Ease(Ease.OutQuad);
        await Pause(ComeSeconds);
        LetBoxSlide();
        woodPecker.State.Set(0, "idle", loop: true);
        var said = SoundLoader.PlayFromKey(s_tasks[Index]);
        OpenTurn(s_tasks[Index]);
        // Whoever picks some already has found a way.
        if (IsFirstStage)
            await GoOn(() => TellOfBird(said));
        ShowHow();
    }

    private async Task TellOfBird(float seconds)
    {
        await Pause(seconds);
        woodPecker.Node.Pulse(1.2f, 0.6f, 3);
        await Say(MN446_SoundKey.LectureGuide2);
    }

    /// <summary>From now on the child can push the box below what falls.</summary>
    private void LetBoxSlide()
    {
        var grip = 0f;
        var slide = box.Node.Add<DragEventObject>();
        slide.BeginDragPredicate += (_, _) => box.IsFree;
        slide.OnBeginDragEvent += (pointer, _) =>
        {
            grip = box.Node.Position.X - pointer.PressWorldPosition.X;
            // Whoever holds the box waits for what falls.
            NoReactionGuide?.StopDelayGuide();
        };
        slide.OnEndDragEvent += (pointer, _) =>
        {
            NoReactionGuide?.StartDelayGuide();
            // Some lift the box to the fruit.
            if (MathF.Abs(pointer.Position.Y - pointer.PressPosition.Y) > MathF.Abs(pointer.Position.X - pointer.PressPosition.X))
                AskAgainIfQuiet();
        };
        slide.OnDragEvent += (pointer, _) =>
        {
            Interact!.ClickInteraction();
            box.Node.LocalPosition = box.Node.LocalPosition with { X = System.Math.Clamp(pointer.WorldPosition.X + grip, -MostAside, MostAside) };
        };
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            Collect();
            return;
        }
        SoundLoader.PlaySfxFromKey(MN446_SoundKey.FruitBack);
        // The next fruit can be taken at once.
        MissAndHelp();
        SoundLoader.PlayFromKeyIfNonePlaying(MN446_SoundKey.BesideBox);
    }

    private void Collect()
    {
        Hit();
        SoundLoader.PlaySfxFromKey(MN446_SoundKey.FruitToBox);
        var count = box.Pieces.Count;
        var seconds = SoundLoader.PlayFromKey(MN446_SoundKey.Count.Of(count));
        numImage.Text = $"{count}";
        numImage.Node.Pulse(1.3f);
        if (count < fruits.Length)
            return;
        Interact!.CanInteract = false;
        Finish(seconds).Forget();
    }

    /// <summary>One to three knocks, and a fruit falls at each.</summary>
    private async Task Peck()
    {
        _isPecking = true;
        for (var knocks = Game.Random.Range(1, 4); knocks > 0; knocks--)
        {
            SoundLoader.PlaySfxFromKey(MN446_SoundKey.WoodPeckerTouch);
            woodPecker.State.PlayOnce("touch");
            await Pause(0.2f);
            tree.ShakePlace(new(8, 0), 0.4f);
            var ripe = fruits.Where(static fruit => fruit.IsLoose && fruit.Enabled).ToArray();
            if (ripe.Length > 0)
                Fall(Game.Random.Pick(ripe)).Forget();
            await Pause(0.4f);
        }
        _isPecking = false;
    }

    private async Task Fall(LoosePiece fruit)
    {
        fruit.Enabled = false;
        SoundLoader.PlaySfxFromKey(MN446_SoundKey.FruitDrag1);
        await fruit.Node.SayNo().Finished(Visit);
        var fall = fruit.Node.MoveYTo(Ground, FallSeconds).Ease(Ease.Linear);
        await Wait.Until(() => IsInBox(fruit.Node.Position) || fruit.Node.Position.Y <= Ground, Visit);
        if (IsInBox(fruit.Node.Position))
        {
            fall.Kill();
            fruit.Enabled = true;
            fruit.Settle(box);
            Collect();
            return;
        }
        SoundLoader.PlaySfxFromKey(MN446_SoundKey.FruitDrop);
        SoundLoader.PlayFromKeyIfNonePlaying(MN446_SoundKey.FellBeside);
        await Pause(0.8f);
        // It fades away, and grows again.
        await fruit.Node.ExFadeTo(0, 0.5f).Finished(Visit);
        SoundLoader.PlaySfxFromKey(MN446_SoundKey.FruitNew);
        fruit.Node.LocalPosition = fruit.Home;
        fruit.Node.ExFadeTo(1, 0);
        fruit.Node.PopUp();
        fruit.Enabled = true;
    }

    /// <summary>Whether something that falls has met the box, wherever that is pushed meanwhile.</summary>
    private bool IsInBox(Vector3 fruit) =>
        box.IsFree && MathF.Abs(fruit.X - box.Node.Position.X) < HalfBox && fruit.Y < box.Node.Position.Y + Rim;

    private async Task Finish(float seconds)
    {
        await Pause(seconds);
        SoundLoader.PlaySfxFromKey(MN446_SoundKey.BoxFull);
        woodPecker.State.Set(0, "clear", loop: true);
        particleDone.Node.Position = box.Node.Position;
        particleDone.PlayOnce(seconds: 1);
        await Pause(1);
        await Explain(s_results[Index], [.. fruits.Select(static fruit => fruit.Node)]);
        numImage.Node.Pulse(1.2f, 1);
        await Pause(2);
        await CompleteStage(MN446_SoundKey.StageClear);
    }
}
