using Tovana.Contents.Math.MN443.Scripts;

namespace Tovana.Contents.Math.MN443;

/// <summary>An animal gets a spot at each touch, until it has as many as it wants.</summary>
public sealed class MN443_Stage : StageBase
{
    private const float Outside = 1500, StepHeight = 26, ComeSeconds = 1.6f;
    private const int Steps = 6;

    public Node animal = null!;
    public Node[] spots = [];

    /// <summary>How many there are, below how many are wanted.</summary>
    public TextRenderer count = null!;
    public Node targetNumber = null!;
    public ParticleSystem clear = null!;

    /// <summary>The key of the animal's voice.</summary>
    public string voice = "";

    private int _touches;
    private Vector3 _place;

    protected override async Task Run()
    {
        WhenTapped(animal, () => Touch().Forget());
        SoundLoader.PlaySfxFromKey(voice);
        if (IsFirstStage)
        {
            animal.Pulse(1.06f, 0.5f, 2);
            await Pause(1);
        }
        else
        {
            await animal.JumpTo(_place, StepHeight, ComeSeconds, Steps).Ease(Ease.Linear).Finished(Visit);
        }
        targetNumber.Pulse(1.3f, 0.6f);
        await Say($"total_number_{Index + 1}");
        await Say($"start_stage_nar_{Index + 1}");
        OpenTurn();
    }

    protected override void OnCreate()
    {
        foreach (var spot in spots)
            spot.LocalScale = default;
        _place = animal.Position;
        if (!IsFirstStage)
            animal.Position -= new Vector3(Outside, 0, 0);
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        if (HandGuideUtils.Click(shareData?.HandGuide, spots[_touches].Position) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    private async Task Touch()
    {
        Hit();
        var spot = spots[_touches++];
        spot.PopUp();
        animal.Pulse(1.03f, 0.3f);
        count.Text = $"{_touches}";
        count.Node.Pulse(1.3f);
        var isDone = _touches == spots.Length;
        Interact!.CanInteract = !isDone;
        var seconds = SoundLoader.PlayFromKey($"stage_number_nar_{_touches}");
        if (!isDone)
            return;
        await Pause(seconds + 0.4f);
        clear.PlayOnce(seconds: 1);
        SoundLoader.PlaySfxFromKey(voice);
        animal.JumpTo(animal.Position, 60, 1, 2);
        await Explain($"stage_clear_nar_{Index + 1}", spots);
        await Say(MN443_SoundKey.stageClear);
        CompleteStage();
    }
}
