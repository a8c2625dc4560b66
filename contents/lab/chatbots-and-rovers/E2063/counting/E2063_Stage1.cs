namespace Tovana.Contents.Exp.E2063;

/// <summary>Six guests have ordered cake. The robot counts what the child touches, and then one sees which cake is liked best.</summary>
public sealed class E2063_Stage1 : E2063_QuestionStage, IShowsOnCard
{
    private const float FlySeconds = 1, ShrinkSeconds = 0.4f, FlyHeight = 160, BreathSeconds = 0.2f, ReadSeconds = 1, NearSeconds = 1, Near = 1.1f, Lower = 90;
    private const float BeforeSeconds = 0.5f, FirstSeconds = 3, SecondSeconds = 1.5f, EndSeconds = 0.5f;

    public IReadOnlyList<E2063_Stage1CountSlot> countSlot = [];

    /// <summary>The board with both bars.</summary>
    public Node graphRoot = null!;
    public CakeRow strawberry = null!, chocolate = null!;
    public SkeletonRenderer talkAnim = null!;
    public Modules.Common.BrovanBase.FilmButtons buttons = null!;

    /// <summary>The bars fill the board: only their cakes can swell on it.</summary>
    protected override IEnumerable<Node> Choices => [strawberry.cake, chocolate.cake];

    Node IShowsOnCard.OnCard => strawberry.Node;

    bool IShowsOnCard.IsWorthShowing => true;

    protected override void OnCreate() => talkAnim.Node.IsSwitchedOn = false;

    protected override async Task Run()
    {
        GiveTask(E2063_SoundKey.kr_E2063_ppi_01);
        buttons.sound = E2063_SoundKey.c0162_02_maptile_02;
        var left = countSlot.ToList();
        foreach (var slot in countSlot)
            WhenTouched(slot.Node, _ =>
            {
                if (!left.Contains(slot) && Interact!.CanInteract)
                    AskAgainIfQuiet();
            });
        while (left.Count > 0)
        {
            var touched = await buttons.GoOn(E2063_SoundKey.kr_E2063_ppi_01, Visit, [.. left.Select(static slot => slot.Node)]);
            var slot = left.First(slot => slot.Node == touched);
            left.Remove(slot);
            await Count(slot);
        }
        ComeNearer();
        await Say(E2063_SoundKey.kr_E2063_ppi_05);
        expShare.SetNextStageProgress();
        await Pause(BreathSeconds);
        talkAnim.Node.IsSwitchedOn = true;
        talkAnim.Node.PopUp();
        await Pause(BeforeSeconds);
        talkAnim.Node.IsSwitchedOn = true;
        talkAnim.Node.PopUp();
        await Pause(BeforeSeconds);
        await TellSum(E2063_SoundKey.Twenty, strawberry, FirstSeconds);
        await TellSum(E2063_SoundKey.kr_E2063_ro_11, chocolate, SecondSeconds);
        talkAnim.Node.IsSwitchedOn = false;
        chocolate.IsOutlined = strawberry.IsOutlined = true;
        await Ask(E2063_SoundKey.kr_E2063_ppi_06, chocolate.Node, (strawberry.Node, E2063_SoundKey.kr_E2063_ppi_08));
        strawberry.IsOutlined = false;
        foreach (var slot in countSlot)
            slot.guest.State.PlayOnce("correct");
        await Say(E2063_SoundKey.kr_E2063_ppi_07);
        await Pause(EndSeconds);
        CompleteStage();
    }

    /// <summary>The order flies to its bar, and the guest gets a cake.</summary>
    private async Task Count(E2063_Stage1CountSlot slot)
    {
        var row = slot.isChocolate ? chocolate : strawberry;
        slot.guest.State.PlayOnce("greeting");
        var said = Say(slot.line);
        slot.ShowOrder();
        await Pause(ReadSeconds);
        slot.balloon.ScaleTo(0, ShrinkSeconds).After(FlySeconds - ShrinkSeconds);
        await slot.balloon.JumpTo(row.cake.Position, FlyHeight, FlySeconds).Finished(Visit);
        slot.balloon.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(E2063_SoundKey.d0262_04_smalldown);
        await row.Add(slot.count, Visit);
        slot.ShowCount();
        await said;
        await Pause(BreathSeconds);
    }

    private void ComeNearer()
    {
        graphRoot.MoveLocalYTo(-Lower, NearSeconds).Ease(Ease.InOutQuad);
        graphRoot.ScaleTo(Near, NearSeconds).Ease(Ease.InOutQuad);
    }

    /// <param name="seconds">So long one looks at it at least.</param>
    private async Task TellSum(string line, CakeRow row, float seconds)
    {
        talkAnim.State.PlayOnce("talk");
        await Task.WhenAll(row.Sum(), Say(line), Pause(seconds));
    }
}
