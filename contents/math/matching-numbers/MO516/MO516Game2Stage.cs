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

    /// <summary>The key of what is asked.</summary>
    public string task = "";

    /// <summary>Two numbers that are offered besides the right one.</summary>
    public int[] wrong = [];

    private int Hidden => answerNumber - open;

    protected override async Task Run()
    {
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MO516_SoundKey.Pop);
        bubbleRoot.PopUp();
        questionMark.PopUp();
        character.State.PlayOnce("curious");
        await Pause(character.Call(Cry.Wonder));
        SoundLoader.PlaySfxFromKey(MO516_SoundKey.Whoosh);
        buttons.Offer(Hidden, wrong, questionMark);
        questionMark.ExFadeTo(0.4f, 0.3f).BackAndForth(6);
        GiveTask(task, bubbleRoot, basket1, basket2);
        await Find(buttons, react: _ =>
        {
            SoundLoader.PlaySfxFromKey(MO516_SoundKey.FailBubble);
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
        await Pause(MathF.Max(0.5f, character.Call(Cry.Joy)));
        SoundLoader.PlaySfxFromKey(MO516_SoundKey.Whoosh);
        lid.MoveBy(new(0, 330), 0.7f).Ease(Ease.InBack);
        lid.ExFadeTo(0, 0.7f);
        await Pause(0.7f);
        clearEffect.PlayOnce(basket2.Position);
        character.State.Set(0, "idle", loop: true);
        await Explain($"{open} + {Hidden} = {answerNumber}", basket1, basket2, bubbleRoot);
        character.State.Set(0, "clear", loop: true);
        await CompleteStage(MO516_SoundKey.StageClear);
    }

    protected override void OnCreate() => bubbleRoot.LocalScale = questionMark.LocalScale = default;
}
