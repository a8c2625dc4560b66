namespace Tovana.Contents.Math.MM607;

/// <summary>Numbers come down by parachute, and the child carries them to their places on the clock. One of them is a stranger there.</summary>
public sealed class MM607_Stage : SequenceStage<VideoShareData>
{
    public const string Parachute = "parachute";

    private const float FromAbove = 900, LandSeconds = 1, FadeSeconds = 0.5f, LeaveSeconds = 1, FireworkSeconds = 2, RunSeconds = 5;

    public ParticleSystem particleFirework = null!;

    /// <summary>The hour hand and the minute hand. They come when the clock is whole.</summary>
    public Node[] hands = [];

    /// <summary>What is said before the child's turn, when all places are filled, and about a number in the place of another.</summary>
    public string task = "", clear = "", misplaced = "";

    public MM607_Stage() => isOnlyCarried = true;

    protected override bool CountsSlips => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var hand in hands)
            hand.IsSwitchedOn = false;
        foreach (var choice in choices)
        {
            var piece = choice.Get<LoosePiece>()!;
            piece.OnBeginDragEvent += (_, _) =>
            {
                SoundLoader.PlaySfxFromKey(MM607_SoundKey.mn618_cutobject_2);
                choice.Pulse(0.8f, 0.5f);
            };
        }
    }

    protected override async Task Appear()
    {
        SoundLoader.PlaySfxFromKey(MM607_SoundKey.mm607_parachute_2);
        // The child comes down with them, and the park rises from below.
        Game.Screen.MainCamera!.Node.MoveTo(Vector3.Zero, LandSeconds).From(new(0, FromAbove, 0)).Ease(Ease.OutQuad);
        foreach (var jumper in choices)
        {
            jumper.IsSwitchedOn = true;
            jumper.MoveLocalTo(jumper.LocalPosition, LandSeconds).From(jumper.LocalPosition + new Vector3(0, FromAbove, 0)).Ease(Ease.OutQuad);
        }
        await Pause(LandSeconds / 2);
        BeginTask(task);
        await Pause(LandSeconds / 2);
    }

    protected override async Task Wrong(Node choice)
    {
        GetDizzy(choice);
        await Say(!answers.Contains(choice) ? MM607_SoundKey.Stranger : IsOnCircle(choice) ? misplaced : MM607_SoundKey.Beside);
    }

    protected override async Task Correct(Node choice)
    {
        Land(choice);
        await Pause(SpokenNumber.Say(NumberOf(choice)));
    }

    protected override async Task StageClear(Node choice)
    {
        await Correct(choice);
        if (IsLastStage)
            TurnHands();
        await Explain(clear, [.. answers.OrderBy(NumberOf)]);
        foreach (var stranger in choices.Except(answers))
            stranger.ExFadeActive(false, LeaveSeconds);
        SoundLoader.PlaySfxFromKey(MM607_SoundKey.mn407_05_firecrackerbang);
        particleFirework.PlayOnce();
        await Pause(LeaveSeconds);
        if (!IsLastStage)
            SoundLoader.PlaySfxFromKey(MM607_SoundKey.MO406_success_01);
        await Pause(FireworkSeconds - LeaveSeconds);
    }

    private bool IsOnCircle(Node number) => places.Exists(place => place.Covers(number.ExGetSeenMiddle()));

    private static int NumberOf(Node jumper) => int.Parse(jumper.Name, System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>A number that comes back from a wrong place, or has missed all places, sways for a while.</summary>
    private static void GetDizzy(Node number)
    {
        SoundLoader.PlaySfxFromKey(MM607_SoundKey.mm607_dizzy_1);
        number.PunchTurn(25, 1);
    }

    private static void Land(Node number)
    {
        SoundLoader.PlaySfxFromKey(MM607_SoundKey.mn618_cutobject_1);
        number.ExFindChildBfs(Parachute)?.ExFadeActive(false, FadeSeconds);
        number.Pulse(1.2f);
    }

    /// <summary>Half a day goes by in a few seconds.</summary>
    private void TurnHands()
    {
        SoundLoader.PlaySfxFromKey(MM607_SoundKey.mm601_clock_02);
        foreach (var (i, hand) in hands.Index())
        {
            hand.IsSwitchedOn = true;
            var turns = i == 0 ? 1 : 12;
            Tween.Between(0, turns * 360, RunSeconds, angle => hand.LocalAngles = new(0, 0, -angle)).On(hand).Ease(Ease.InOutQuad);
        }
    }
}
