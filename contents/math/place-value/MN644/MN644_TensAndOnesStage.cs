namespace Tovana.Contents.Math.MN644.Scripts;

/// <summary>A number whose tens and ones are given one by one.</summary>
public abstract class MN644_TensAndOnesStage : StageBase, IShowsOnCard
{
    private const float Swelling = 1.2f, JumpHeight = 24, JumpSeconds = 0.5f;

    public MN644_Pads pads = null!;
    public int number;
    public string explanationKey = "";

    /// <summary>What stands for the tens and for the ones.</summary>
    public Node[] tensGroup = [], onesGroup = [];

    Node IShowsOnCard.OnCard => tensGroup[0];

    IEnumerable<Node> IShowsOnCard.WithIt => [.. tensGroup, .. onesGroup];

    // It has better words of its own for whoever hesitates.
    protected MN644_TensAndOnesStage() => noReactionGuideAttachMindSet = false;

    /// <summary>The key of what is asked, if anything. Whoever has chosen the keys isn't asked to write.</summary>
    protected virtual string Question => "";

    protected abstract override Task Run();

    protected override Task OnNoReactionGuideStart(CancellationToken token) => pads.Remind(Question, token);

    protected override Task RepeatTask(CancellationToken token) => Remind(Question, token);

    /// <summary>Everybody is glad. The child hears both parts of the number, and how it is made of them, and sees that once more.</summary>
    protected async Task TellNumber()
    {
        foreach (var thing in tensGroup.Concat(onesGroup))
            Jump(thing);
        var ones = number % 10;
        await Pause(SpokenNumber.Say(number - ones) + 0.2f);
        await Pause(SpokenNumber.Say(ones) + 0.3f);
        await Say(explanationKey);
        Wobble(tensGroup.Append(pads.tens.Node));
        await Pause(2);
        Wobble(onesGroup.Append(pads.ones.Node));
    }

    protected static void Wobble(IEnumerable<Node> group)
    {
        SoundLoader.PlaySfxFromKey(MN644_SoundKey.mm404_05_wobble);
        foreach (var thing in group)
            thing.Pulse(Swelling, 0.5f, 2);
    }

    protected static void Jump(Node thing) => thing.JumpTo(thing.Position, JumpHeight, JumpSeconds, hops: 2);
}
