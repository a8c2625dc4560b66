namespace Tovana.Contents.Logic.LR401;

/// <summary>Shapes float in the sky in a row that goes by a rule. The child finds who is missing, and they fly on.</summary>
public sealed class LR401_Stage : VaskStageBase<ShareData>, IShowsOnCard
{
    private const float Above = 750, EnterSeconds = 0.9f, Apart = 0.2f, StartSeconds = 1, JumpHeight = 400, JumpSeconds = 1, LeaveSeconds = 2, FadeSeconds = 0.8f, AnswersAfter = 1, AnswersRise = 2;

    /// <summary>The row, with one free place.</summary>
    public LR401_ExampleItem[] ExampleItem = [];

    /// <summary>The keys of how the row goes, and of its rule.</summary>
    public string told = "", done = "";

    /// <summary>How large an answer is in the row.</summary>
    public float shrinks = 1;

    public ParticleSystem effect = null!;

    private LR401_ExampleItem Free => ExampleItem.First(static item => item.Mark is not null);

    Node IShowsOnCard.OnCard => ExampleItem[^2].Node;

    protected override float ChoicesApart => 0;

    protected override float RestSeconds => AnswersRise;

    protected override float BlinkSeconds => 0.3f;

    /// <summary>So long all shake their heads.</summary>
    protected override float SecondsAfterMistake => 1.2f;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var item in ExampleItem)
        {
            item.Node.LocalPosition += new Vector3(0, Above, 0);
            if (item.Character is not null)
                OnlyShown.Add(item.Node, OnlyShown_SoundKey.Row);
        }
        OnlyShown.Add(Free.Mark!, OnlyShown_SoundKey.Gap);
    }

    protected override async Task Appear()
    {
        if (IsFirstStage)
            await Pause(StartSeconds);
        await Task.WhenAll(Enter(), Say(IsFirstStage ? LR401_SoundKey.kr_l_2na_16 : ""));
        Blink(LR401_SoundKey.bulbblink01, Free.Mark!).Forget();
        BeginTask(told, [.. ExampleItem.Select(static item => item.Node)]);
        await Pause(AnswersAfter);
        await ShowChoices("");
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR401_SoundKey.ld401_03_fail);
        foreach (var item in ExampleItem.Append(choice.Get<LR401_ExampleItem>()!))
            item.Character?.State.PlayOnce("wrong");
        await Say(reasons[choice]);
        // Whoever has erred three times needs a kind word more than the row.
        if (Misses % 3 > 0)
            await Explain(told, [.. ExampleItem.Select(static item => item.Node)]);
    }

    /// <summary>They float up together on their clouds while one hears how the row goes.</summary>
    protected override void Enter(Node choice) => RiseFromBelow(choice, AnswersRise);

    protected override async Task StageClear(Node choice)
    {
        var character = choice.Get<LR401_ExampleItem>()!.Character!;
        HideOthers(choice, FadeSeconds);
        SoundLoader.PlaySfxFromKey(LR401_SoundKey.ls403_02_inthebasket_03);
        Free.Mark!.IsSwitchedOn = false;
        character.Node.SetParent(Free.Cloud);
        character.Node.JumpTo(Free.Cloud.Position, JumpHeight, JumpSeconds);
        character.Node.ScaleTo(shrinks, JumpSeconds);
        choice.ExFadeActive(false, JumpSeconds / 2);
        await Pause(JumpSeconds);
        effect.PlayOnce(new(character.Bounds.Center, 0));
        SoundLoader.PlaySfxFromKey(LR401_SoundKey.mn509_01_clear_repair);
        character.State.Set(0, "smile", loop: true);
        await Explain(done, [.. ExampleItem.Select(static item => item.Node)]);
        await Leave(character);
    }

    private async Task Enter()
    {
        foreach (var (i, item) in ExampleItem.Index())
            item.Node.MoveBy(new(0, -Above), EnterSeconds).After(i * Apart).Ease(Ease.OutBack);
        await Pause(Apart);
        SoundLoader.PlaySfxFromKey(LR401_SoundKey.ls401_08_slidewhoosh_crop);
        await Pause(EnterSeconds + ((ExampleItem.Length - 1) * Apart));
    }

    /// <summary>Up, up and away; the last ones stay, and dance.</summary>
    private async Task Leave(SkeletonRenderer newcomer)
    {
        Greet(newcomer).Forget();
        if (!IsLastStage)
            foreach (var (i, item) in ExampleItem.Index())
                item.Node.MoveBy(new(0, Above), LeaveSeconds - (ExampleItem.Length * Apart / 2)).After(i * Apart / 2).Ease(Ease.InSine);
        await Task.WhenAll(Say(IsLastStage ? LR401_SoundKey.End : ""), Pause(LeaveSeconds));
    }

    /// <summary>Like a wave, from the first to the last.</summary>
    private async Task Greet(SkeletonRenderer newcomer)
    {
        foreach (var character in ExampleItem.Select(item => item == Free ? newcomer : item.Character!))
        {
            character.State.Set(0, IsLastStage ? "jump" : "greeting", loop: true);
            await Pause(Apart / 2);
        }
    }
}
