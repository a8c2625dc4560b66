namespace Tovana.Contents.Math.MO516.Scripts;

/// <summary>Ziri has some fish in an open box and the rest in a closed one. The child says how many hide there.</summary>
public sealed class MO516Game2Stage : StageBase
{
    public SkeletonRenderer character = null!;
    public Node bubbleRoot = null!;

    /// <summary>The open and the closed box, the lid of the closed one, and the sign that asks for its number.</summary>
    public Node basket1 = null!, basket2 = null!, lid = null!, questionMark = null!;
    public NumberTray buttons = null!;
    public ParticleSystem clearEffect = null!;
    public int answerNumber, open;

    /// <summary>The keys of what is told first, and of what is asked.</summary>
    public string story = "", task = "";

    /// <summary>Two numbers that are offered besides the right one.</summary>
    public int[] wrong = [];

    private int Hidden => answerNumber - open;

    protected override async Task Run()
    {
        SoundLoader.PlaySfxFromKey(MO516_SoundKey.Pop);
        bubbleRoot.PopUp(1);
        questionMark.PopUp(1);
        await Explain(story, bubbleRoot, basket1);
        await Pause(0.5f);
        questionMark.ExFadeTo(0.5f, 0.3f).BackAndForth(6);
        character.State.PlayOnce("curious");
        var call = character.CallInTurn(Cry.Wonder);
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MO516_SoundKey.Whoosh);
        buttons.Offer(Hidden, wrong, questionMark, character.Node, bubbleRoot);
        Rise(buttons.Node.Get<AtEdge>()!);
        await Pause(MathF.Max(0.2f, call - 0.5f));
        // Whoever wants to look inside hears what opens it.
        foreach (var shut in new[] { questionMark, lid })
        {
            WhenTapped(shut, () =>
            {
                lid.PunchTurn(5);
                SoundLoader.PlayFromKeyIfNonePlaying(MO516_SoundKey.Shut);
            });
        }
        GiveTask(task, basket2);
        await Find(buttons, react: _ =>
        {
            SoundLoader.PlaySfxFromKey(MO516_SoundKey.FailBlock);
            character.State.PlayOnce("curious");
            // No line of its own: the reason is still to come.
            SoundManager.Instance.PlaySfx(Cries.LineOf(Voice.Of(character), Cry.Wonder));
            lid.PunchTurn(5);
            SwellForHelp(buttons.Cards.Where(buttons.IsRight));
        }, task: task);
        SoundLoader.PlaySfxFromKey(MO516_SoundKey.SuccessBlock);
        character.State.Set(0, "correct", loop: true);
        foreach (var other in buttons.Cards.Where(card => !buttons.IsRight(card)))
            other.ScaleTo(0, 0.5f).Ease(Ease.InBack);
        character.CallInTurn(Cry.Joy);
        await Pause(2);
        SoundLoader.PlaySfxFromKey(MO516_SoundKey.Whoosh);
        clearEffect.PlayOnce(basket2.Position);
        lid.MoveBy(new(0, 330), 0.7f).Ease(Ease.InBack);
        lid.ExFadeTo(0, 0.7f);
        // They spring up when one sees into the box.
        foreach (var fish in basket2.Children)
            fish.PopUp(1).After(0.3f);
        await Pause(0.5f);
        // The sign knows the number now.
        questionMark.Find<TextRenderer>()!.Text = $"{Hidden}";
        buttons.Cards.First(buttons.IsRight).ScaleTo(0, 0.5f).Ease(Ease.InBack);
        await Pause(0.5f);
        character.State.Set(0, "idle", loop: true);
        await Task.WhenAll(Explain(MO516Scene.Split(open, Hidden), bubbleRoot, basket1, basket2), Pause(3));
        character.State.Set(0, "clear", loop: true);
        await CompleteStage(MO516_SoundKey.StageClear, IsLastStage ? 0 : MO516Scene.SecondsToCover);
    }

    protected override void OnCreate() => bubbleRoot.LocalScale = questionMark.LocalScale = default;

    /// <summary>The numbers come from below.</summary>
    private static void Rise(AtEdge edge)
    {
        var place = edge.Distance;
        edge.Distance = place with { Y = -place.Y };
        Tween.Between(-place.Y, place.Y, 0.5f, y => edge.Distance = place with { Y = y }).On(edge.Node);
    }
}
