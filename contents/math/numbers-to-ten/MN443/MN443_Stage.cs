namespace Tovana.Contents.Math.MN443;

/// <summary>An animal gets a spot at each touch, until it has as many as it wants.</summary>
public sealed class MN443_Stage : StageBase, IKnowsNextMoves
{
    private const float Outside = 1500, StepHeight = 26, ComeSeconds = 1.6f;
    private const int Steps = 6;

    public Node animal = null!;

    /// <summary>All that lies beside it.</summary>
    public Node ground = null!;
    public Node[] spots = [];

    /// <summary>Tells how many there are, below how many are wanted.</summary>
    public Node board = null!;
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
        WhenTapped(ground, MissAnimal);
        WhenTapped(board, () =>
        {
            targetNumber.Pulse(1.3f);
            SoundLoader.PlayFromKey($"total_number_{Index + 1}");
        });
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

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? [new Move.Tap(animal)] : [];

    /// <summary>A touch beside the animal gives it no spot.</summary>
    private void MissAnimal()
    {
        SoundLoader.PlaySfxFromKey(MN443_SoundKey.dropFail);
        MissAndHelp();
        SoundLoader.PlayFromKeyIfNonePlaying($"beside_{Index + 1}");
    }

    /// <summary>It enjoys each touch in another way.</summary>
    private void Enjoy()
    {
        switch (_touches % 3)
        {
            case 0:
                animal.PunchTurn(4);
                break;
            case 1:
                animal.JumpTo(_place, StepHeight * 2, 0.4f);
                break;
            default:
                animal.PunchScale(new Vector2(0.06f, -0.06f));
                break;
        }
    }

    private async Task Touch()
    {
        Hit();
        var spot = spots[_touches++];
        spot.PopUp();
        Enjoy();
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
        animal.JumpTo(_place, 60, 1, 2);
        await Explain($"stage_clear_nar_{Index + 1}", spots);
        await Say(MN443_SoundKey.stageClear);
        CompleteStage();
    }
}
