namespace Tovana.Contents.Exp.E0562;

/// <summary>The child looks for three parts of a computer in a room, and hears what each is for.</summary>
public sealed class E0562_Interactive1_Main : StageBase, IShowsOnCard
{
    private const float FanSeconds = 3, GladSeconds = 1.5f, BreathSeconds = 0.5f, NameSeconds = 1, LookSeconds = 1, FanTurns = 2;

    public FilmButtons buttons = null!;
    public E0562_Interactive1_RoomTouchItem closet = null!, table = null!, refrigerator = null!, box = null!;
    public E0562_Interactive1_Decoy dumpling = null!;

    /// <summary>Whose computer it is. He comes when all is found.</summary>
    public SkeletonRenderer owner = null!;
    public Vector2 ownersPlace;
    public ParticleSystem clear = null!;

    public E0562_Interactive1_Main() => noReactionGuideInterval = Hesitation.Short;

    private SkeletonRenderer FirstPart => closet.inside!.info.figure;

    Node? IShowsOnCard.OnCard => FirstPart.Node;

    bool IShowsOnCard.IsWorthShowing => FirstPart.Node.IsActive && Interact is { CanInteract: true };

    /// <summary>A part and what lies beside it, however much they differ in size.</summary>
    protected override IEnumerable<Node> Choices =>
        Node.FindAll<E0562_Interactive1_Inside>(Among.Active).FirstOrDefault(static inside => inside.Offered.Count > 0)?.Offered ?? base.Choices;

    /// <summary>Whatever lies there may be looked at.</summary>
    protected override bool KeepsMistakes => false;

    protected override async Task Run()
    {
        await Search(E0562_SoundKey.kr_E0562_po_01, closet);
        await Search(E0562_SoundKey.kr_E0562_po_04, table);
        await Say(E0562_SoundKey.kr_E0562_po_07);
        // Whoever opens the box at once never sees what is in the fridge.
        if (await Search(E0562_SoundKey.kr_E0562_py_01, refrigerator, box) == refrigerator)
            await Search(E0562_SoundKey.kr_E0562_po_07_1, box);
        SoundLoader.PlaySfxFromKey(E0562_SoundKey.mn509_01_clear);
        clear.PlayOnce();
        owner.Go(new(ownersPlace, 0), Gait.Run, Visit).Forget();
        await Say(E0562_SoundKey.kr_E0562_py_03);
        await Say(E0562_SoundKey.kr_E0562_jo_01);
        await Pause(BreathSeconds);
        SoundLoader.StopBGM();
        CompleteStage();
    }

    /// <summary>Lets the child open one of these, and look for what is in it.</summary>
    private async Task<E0562_Interactive1_RoomTouchItem> Search(string task, params E0562_Interactive1_RoomTouchItem[] offered)
    {
        Shine(isOffered: true);
        SoundLoader.PlayFromKey(task);
        var touched = await buttons.Press(task, Visit, [.. offered.Select(static item => item.Node)]);
        Shine(isOffered: false);
        var item = Array.Find(offered, item => item.Node == touched)!;
        await item.Open(Visit);
        if (item.inside is { } inside)
        {
            await Find(inside);
            await Meet(inside.info);
        }
        else
            await dumpling.Play(Visit);
        await item.Close(Visit);
        return item;

        void Shine(bool isOffered)
        {
            foreach (var one in offered)
                one.Shine(isOffered);
        }
    }

    private async Task Find(E0562_Interactive1_Inside inside)
    {
        if (await inside.Touch(inside.question, Visit) != inside.part.Node)
        {
            // What it is, and that it goes, is the whole answer. Then only the part is left.
            CountMiss();
            await inside.decoy!.Play(Visit);
            await inside.Touch(E0562_SoundKey.TheOtherOne, Visit);
        }
        Hit();
        SoundLoader.PlaySfxFromKey(E0562_SoundKey.d0262_04_smalldown);
        Node.Effect(Particles.Stars, order: RoomPieces.EffectOrder).PlayOnce(inside.part.Node.Position);
        inside.part.Figure.State.Set(0, "smile", loop: true);
        await Pause(GladSeconds);
        var seconds = SoundLoader.PlayFromKey(inside.greeting);
        if (ComputerParts.SpinFans(inside.part.Figure, seconds, FanTurns))
            SoundLoader.PlaySfxFromKey(E0562_SoundKey.e0562_mainboard_4);
        await Pause(seconds + BreathSeconds);
    }

    private async Task Meet(E0562_Interactive1_Info info)
    {
        info.Node.IsSwitchedOn = true;
        info.Node.PopUp();
        await Pause(BreathSeconds);
        info.figure.State.PlayOnce("greeting");
        var told = Say(info.meaning);
        await Pause(NameSeconds);
        await info.word.During(told);
        SoundLoader.PlayFromKey(info.task);
        await info.telling.Explore(_ => Tell(info), info.task, Visit);
    }

    private async Task Tell(E0562_Interactive1_Info info)
    {
        info.figure.State.PlayOnce("greeting");
        ComputerParts.SpinFans(info.figure, FanSeconds);
        await info.word.During(SayMore());

        async Task SayMore()
        {
            await Say(info.more.Next());
            await Pause(LookSeconds);
        }
    }
}
