/*
 * Puts together a game of sums past ten: two question boards, an intro, a climb up the tree and a
 * result with a chest that opens or stays shut. Build fills the shared game object and then the
 * result. Which board a question gets depends on which of its numbers is smaller.
 */
using static Tovana.Modules.Common.Fennik.Staticfunction_Fennik;

namespace Tovana.Contents.Math.MO662;

/// <summary>Dozo climbs to a treasure chest, a step for each sum past ten. The smaller number falls apart, so that the larger one becomes ten.</summary>
public sealed class MO662Scene : KeypadGameScene
{
    private const int OfEachKind = 3;

    private static readonly Backdrop s_wood = Backdrops.Orchard;

    protected override void Build()
    {
        var game = Begin(Color.Rgb(0x5DA75B), s_wood).Share;
        var (second, first) = (AddQuestions<FennikMathType1_1>(game), AddQuestions<FennikMathType1_2>(game));
        game.mathTypeStageCountPairs = [Kind(ResultType.Type1), Kind(ResultType.Type2)];
        // Four of the six questions, three of each kind, are enough. The narrations below divide
        // up the same range, so they change along with this number.
        game.correctCountForSuccess = 4;

        AddIntro(game, s_wood, Cast.Dozo, new(-1100, -330), new(-250, -330), MO662_SoundKey.kr_mo662_na7_01, MO662_SoundKey.kr_mo662_na_01);
        AddWay(game, TreasureTree.Tree, Cast.Dozo, 0.5f, new(0, -520), new(0, -430), new(0, 190));
        var result = AddResult(game, s_wood);
        result.clearAnim = [(result.clearRoot.Figure(Cast.Dozo, new(-230, -330), order: 10), "Clear"), (result.clearRoot.Figure(TreasureTree.Chest, new(230, -330), order: 10), "open")];
        result.openBoxEffect = result.clearRoot.Effect(TreasureTree.Gold, at: new(230, -140));
        result.failRoot.Figure(Cast.Dozo, new(-510, -330), order: 10).State.Set(0, "sad", loop: true);
        result.failRoot.Figure(TreasureTree.Chest, new(510, -330), order: 10);
        result.clearNarration = static count => count switch { 6 => MO662_SoundKey.kr_mo662_na7_07, 5 => MO662_SoundKey.kr_mo662_na7_09, _ => MO662_SoundKey.kr_mo662_na7_10 };
        // Failing means fewer than 4, so 3 is the near miss.
        result.failNarration = static count => count == 3 ? MO662_SoundKey.kr_mo662_na7_11 : MO662_SoundKey.kr_mo662_na7_13;
        result.farewell = MO662_SoundKey.kr_mo662_na7_08;

        // A smaller second number, as in 9 + 4, goes to the second board; 4 + 9 and equal numbers
        // go to the first. The result type is given three times, once for each question in
        // OfEachKind.
        MathTypeStageCountPair Kind(ResultType order) =>
            new(question => question.Second < question.First ? second : first, OfEachKind, PlusMathType_1, order, order, order);
    }
}
