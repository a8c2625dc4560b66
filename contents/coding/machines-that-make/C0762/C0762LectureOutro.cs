/*
 * Hangs up the clothes one after another while the customer of each starts to cheer, then lets the
 * guide admire them, reports the lecture as done and closes with a last line.
 */
namespace Tovana.Contents.Coding.C0762;

/// <summary>All that was printed hangs on a line, and everybody who gets it is there.</summary>
public sealed class C0762LectureOutro : StageBase
{
    private const float BetweenClothes = 0.25f, CheerSeconds = 0.5f;

    public ProgrammingGuide guide = null!;
    public IReadOnlyList<Node> clothes = [];
    public IReadOnlyList<SkeletonRenderer> customers = [];

    protected override async Task Run()
    {
        // Pairs by position and stops at the shorter list; five pairs take 5 × 0.25 = 1.25
        // seconds.
        foreach (var (piece, customer) in clothes.Zip(customers))
        {
            SoundLoader.PlayFromKey(C0762_SoundKey.C0762ClothesHung);
            piece.PopUp();
            customer.State.Set(0, "cheer", loop: true);
            await Pause(BetweenClothes);
        }
        await guide.Admire(C0762_SoundKey.NarLectureClear1St, Visit, cheerSeconds: CheerSeconds);
        AllDone();
        await Say(C0762_SoundKey.C0762GuideLectureClear);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        foreach (var piece in clothes)
            piece.IsSwitchedOn = false;
    }
}
