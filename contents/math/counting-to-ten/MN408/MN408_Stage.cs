namespace Tovana.Contents.Math.MN408.Scripts;

/// <summary>One hungry friend, and the food on the table.</summary>
public sealed class MN408_Stage : StageBase
{
    private const float LeaveSeconds = 0.5f, HighlightSize = 1.2f;

    public MN408Character character = null!;

    /// <summary>The keys of what is heard from the friend, or about it.</summary>
    public (string Narration, string Success, string Fail, string Eat) voice;
    public MN408Bubble bubble = null!;
    public Color numberColor;
    public List<MN408Object> fruitList = [];

    private bool _stageClear, _needsHelp;

    protected override bool CountsSlips => true;

    private int ClearCount => StageResult!.correctCount.Value;

    public static string GetNumberSoundType(int number, bool clear) => (clear ? MN408_SoundKey.NarrationClear : MN408_SoundKey.Narrations).Of(number);

    public string GetCharacterSoundType(EMN408CharacterSoundType type) => type switch
    {
        EMN408CharacterSoundType.Narration => voice.Narration,
        EMN408CharacterSoundType.Success => voice.Success,
        EMN408CharacterSoundType.Fail => voice.Fail,
        _ => voice.Eat,
    };

    /// <summary>Food was dropped: on the friend, or elsewhere.</summary>
    public void ClearCheck(bool state, MN408Object fruit)
    {
        if (state)
            Success(fruit);
        else
            Fail();
    }

    public bool IsAllFruitEaten() => ClearCount == fruitList.Count;

    /// <summary>After the last one has come back eaten, the friend is full.</summary>
    public void OnFruitAppeared()
    {
        if (_stageClear)
            return;
        ReopenTurn();
        if (IsAllFruitEaten())
            Finish().Forget();
    }

    /// <summary>Shows a child who missed often where the food belongs.</summary>
    public void SetHintCheck()
    {
        if (_needsHelp)
            ShowNextMove(Visit).Forget();
    }

    protected override async Task Run()
    {
        Interact!.CanInteract = false;
        shareData!.MindSet!.Reset();
        bubble.Init();
        fruitList.ForEach(fruit => fruit.Init(this));
        character.Init(this);
        await character.DoStageIntro();
        fruitList.ForEach(static fruit => fruit.FruitScaleInAnimation());
        await Say(GetCharacterSoundType(EMN408CharacterSoundType.Narration));
        NoReactionGuide?.StartDelayGuide();
    }

    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        fruitList.Find(static fruit => !fruit.IsClear)?.root.Pulse(HighlightSize, 1);
        return base.OnNoReactionGuideStart(token);
    }

    private void Success(MN408Object fruit)
    {
        Hit();
        shareData!.MindSet!.Reset();
        bubble.SetNumber(ClearCount, numberColor);
        character.Success(fruit);
        fruit.Clear();
    }

    private void Fail()
    {
        _needsHelp = Miss();
        character.Fail();
    }

    private async Task Finish()
    {
        _stageClear = true;
        CloseTurn();
        await Pause(0.5f);
        bubble.ScaleAnimation();
        await Pause(1);
        SoundLoader.PlayFromKey(MN408_SoundKey.StageClear);
        await Pause(1);
        await character.DoStageOutro();
        fruitList.ForEach(static fruit => fruit.FruitScaleOutAnimation(LeaveSeconds));
        await Pause(LeaveSeconds + 1);
        CompleteStage();
    }
}
