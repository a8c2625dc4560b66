using Tovana.Contents.Math.Asking;
using Tovana.Contents.Math.MO403.Scripts;
using Tovana.Modules.Fishbowls;

namespace Tovana.Contents.Math.MO403;

/// <summary>The child tips two bags of fish into a bowl, and sees how many they are together.</summary>
public sealed class MO403_Stage : AskingStage
{
    private static readonly string[] s_counts = ["", MO403_SoundKey.kr_m_na_11_01, MO403_SoundKey.kr_m_na_12_01, MO403_SoundKey.kr_m_na_13_01];

    public MO403_DragUnit[] dragUnits = [];
    public MO403_Vessel vessel = null!;

    /// <summary>Who looks on.</summary>
    public SkeletonRenderer friend = null!;

    /// <summary>How many fish are in the bowl.</summary>
    public Node conversation = null!;

    public TextRenderer numberTotal = null!;

    /// <summary>The kind of the fish in each bag.</summary>
    public string[] kinds = [];

    /// <summary>The key of the sum.</summary>
    public string sum = "";

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Begin().Forget();
    }

    protected override void OnCreate()
    {
        conversation.IsSwitchedOn = false;
        vessel.ClickPredicate += (_, _) => Interact!.CanInteractAndNotInteracting;
        vessel.OnClick += (_, _) => Knock();
        foreach (var bag in dragUnits)
        {
            bag.OnBeginDragEvent += static (_, _) => SoundLoader.PlayFromKey(MO403_SoundKey.mo404_01_pickup);
            bag.Dropped += drop => Judge(drop.IsRight);
            bag.Settled += () => Tip(bag).Forget();
        }
    }

    private async Task Begin()
    {
        await Pause(0.7f);
        await Say(IsFirstStage ? task : MO403_SoundKey.MoreFish);
        OpenTurn();
    }

    private void Knock()
    {
        Interact!.ClickInteraction();
        SoundLoader.PlayFromKey(MO403_SoundKey.mn407_01_bubble);
        vessel.Dart();
        friend.State.PlayOnce("smile");
    }

    private void Judge(bool isRight)
    {
        if (isRight)
        {
            CloseTurn();
            Hit();
            return;
        }
        SoundLoader.PlayFromKey(MO403_SoundKey.mo523_02_back_02_01);
        friend.State.PlayOnce("wrong");
        var needsHelp = Miss();
        // Whoever encourages the child may finish.
        SoundLoader.PlayFromKeyIfNonePlaying(MO403_SoundKey.kr_m_pp_04);
        if (needsHelp)
            ShowNextMove(Visit).Forget();
    }

    private async Task Tip(MO403_DragUnit bag)
    {
        bag.Node.TurnLocalTo(bag.orderIndex == 0 ? -150 : 150, 0.3f);
        await Pause(0.3f);
        SoundLoader.PlayFromKey(MO403_SoundKey.mn407_03_waterdrop);
        bag.Node.ExFadeActive(false, 0.4f);
        await vessel.Pour(kinds[bag.orderIndex], bag.countIndex).OrThrow();
        numberTotal.Text = $"{vessel.Fish.Count}";
        conversation.IsSwitchedOn = true;
        conversation.Pulse(1.15f);
        friend.State.PlayOnce("correct");
        SoundLoader.PlayFromKey(MO403_SoundKey.mo403_01_clap_02);
        await Say(s_counts[bag.countIndex]);
        if (dragUnits.Any(static unit => unit.Place is null))
            OpenTurn();
        else
            await Finish();
    }

    private async Task Finish()
    {
        SoundLoader.PlayFromKey(MO403_SoundKey.mn607_07_marimba);
        await Pause(1);
        var fish = vessel.Fish.Select(static fish => fish.Node).ToArray();
        await Explain(sum, [.. fish, conversation]);
        await Pause(0.3f);
        await CountAloud(fish);
        SoundLoader.PlayFromKey(MO403_SoundKey.mn407_01_bubble);
        vessel.Dart();
        friend.State.PlayOnce("clear");
        await Pause(1);
        await Say(MO403_SoundKey.mn401_02_stageclear);
        CompleteStage();
    }
}
