namespace Tovana.Contents.Exp.E0162;

/// <summary>The child puts two wheels onto a plank. The little cart is done, and too small for papa bear.</summary>
public sealed class E0162_1_Manager : FennikExpStage
{
    private const float Lift = 70, LiftedSize = 1.2f, LiftSeconds = 0.5f, DropSeconds = 0.7f, SecondsToSee = 1, NearSize = 1.3f, NearSeconds = 1, Apart = 0.5f, ShineSeconds = 0.5f;

    /// <summary>What becomes the cart, and what it lies on until it has its wheels.</summary>
    public Ride cart = null!;
    public Node plankRoot = null!;

    /// <summary>The wheels. They come one by one, and each fits at both ends.</summary>
    public LoosePiece[] dragSlot = [];
    public PartPlace[] dropMark = [];

    /// <summary>Who has brought them.</summary>
    public SkeletonRenderer poAnim = null!;

    /// <summary>The height of the ground.</summary>
    public float ground;

    public E0162_1_Manager() => noReactionGuideInterval = Hesitation.Short;

    protected override void OnCreate()
    {
        foreach (var wheel in dragSlot)
        {
            wheel.Node.IsSwitchedOn = false;
            wheel.Sounds(E0162_SoundKey.wheel, E0162_SoundKey.c0162_07_down_02);
            wheel.Settled += () => dropMark.First(place => place == wheel.Place).Shine(ShineSeconds);
        }
        // Whoever lets go of a wheel on the other one hasn't found its end of the plank yet.
        foreach (var place in dropMark)
            place.BelongsTo();
    }

    protected override Func<Storyboard> FirstFilm => CartStory.MorningComes;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await ChangeScene(() => expShare.EndVideo(0));
        SoundLoader.PlayBgm(E0162_SoundKey.BGM001);
        await Pause(Apart);
        foreach (var place in dropMark)
            place.Ask();
        await Pause(Apart);
        poAnim.Node.Pulse();
        await Pause(Apart);
        await Offer(dragSlot[0], E0162_SoundKey.po_1);
        await Offer(dragSlot[1], E0162_SoundKey.po_1_1);
        poAnim.State.Set(0, "cheer", loop: true);
        plankRoot.ExFadeActive(false, LiftSeconds);
        var size = cart.Node.LocalScale;
        cart.Node.ScaleTo(size * LiftedSize, LiftSeconds);
        await cart.Node.MoveLocalYTo(cart.Node.LocalPosition.Y + Lift, LiftSeconds).Finished(Visit);
        cart.Node.ScaleTo(size, DropSeconds);
        cart.Node.MoveLocalYTo(ground, DropSeconds).Ease(Ease.OutBounce);
        SoundLoader.PlaySfxFromKey(E0162_SoundKey.wooddrop);
        await Pause(DropSeconds);
        cart.Node.Pulse();
        // One looks at it from near.
        Node.ScaleTo(NearSize, NearSeconds);
        await Say(E0162_SoundKey.po_1_2);
        CompleteStage();
    }

    /// <summary>Ends when the child has put the wheel on.</summary>
    private async Task Offer(LoosePiece wheel, string task)
    {
        poAnim.State.PlayOnce("give");
        wheel.Node.IsSwitchedOn = true;
        wheel.Node.PopUp();
        GiveTask(task);
        ShowHow(alsoWhich: true);
        await Wait.Until(() => wheel.Place is not null, Visit);
        CloseTurn();
        Hit();
        await Pause(SecondsToSee);
    }
}
