namespace Tovana.Contents.Exp.E1663;

/// <summary>The cleaner follows a row of lights for ever, and at each piece of junk it does what the child has written.</summary>
public sealed class E1663Game3 : RoutineStage
{
    private const int Joy = 100;
    private const float IconHeight = 76, JoySeconds = 2;

    private bool _isNextTold;

    public ChosenTool chosen = null!;

    protected override bool MayGoBack => false;

    protected override bool KeepsMistakes => false;

    protected override float StepSeconds => 1.3f;

    protected override (float Gone, float Lingers) FailureSeconds => (2, 0);

    private CleaningVehicle Cleaner => (CleaningVehicle)mainObject;

    public E1663Game3() => advice = Coding_SoundKey.FollowTheTiles;

    protected override void OnCreate()
    {
        base.OnCreate();
        codingController.BlockPanel.Created += ShowTool;
        foreach (var block in Node.FindAll<PlavoCommandBlock>())
            ShowTool(block);
    }

    /// <summary>The first time the child hears what comes after the grab, while the hand shows it.</summary>
    protected override void OnScriptChange()
    {
        base.OnScriptChange();
        if (!showsAll || _isNextTold || !IsBegun)
            return;
        _isNextTold = true;
        SoundLoader.StopNarration();
        SoundLoader.PlayFromKey(E1663_SoundKey.Dozo31);
    }

    protected override void Act(PlavoEventScript_EventObject target)
    {
        target.InvokeEvent();
        SoundLoader.PlaySfxFromKey(chosen.Sound);
        Cleaner.Grab((SpaceTrash)target, Visit).Forget();
    }

    protected override async Task Praise()
    {
        await GoOn();
        SoundLoader.PlaySfxFromKey(E1663_SoundKey.GameClear);
        Node.Effect(Particles.Clear, order: Joy).PlayOnce();
        Cleaner.Leave();
        await Pause(JoySeconds);
        await guide.Praise(clear, stays: false, Visit);
    }

    protected override string WhyNot(EFailType fail) => fail switch
    {
        EFailType.DoubleAction => E1663_SoundKey.Dozo33,
        EFailType.PassedEventObject => E1663_SoundKey.Dozo9,
        EFailType.HasUnmetEventObject => E1663_SoundKey.Dozo11,
        EFailType.HaveNoEventObjectInFront => E1663_SoundKey.Dozo12,
        _ => E1663_SoundKey.Dozo23,
    };

    /// <summary>The block for its work looks like the tool that the child has chosen.</summary>
    private void ShowTool(PlavoCommandBlock block)
    {
        if (block.Command is ECommandType.Action && block.iconImage.Alive())
            block.iconImage.Sprite = new Sprite(ToolLooks.PictureOf(chosen.Kind)) { PixelsPerUnit = ToolLooks.PictureOf(chosen.Kind).Size.Y / IconHeight };
    }
}
