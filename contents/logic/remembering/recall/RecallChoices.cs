using Tovana.Modules.Common.Krunet;

namespace Tovana.Contents.Logic.Remembering;

/// <summary>Gives a stage its choices. The index of each is its place in the list.</summary>
public static class RecallChoices
{
    public const float CardSize = 230;

    private const float Apart = 242;
    private const int Order = 60;

    /// <summary>A row of cards, held by its middle. A golden frame marks those that were found.</summary>
    /// <param name="answers">The indexes of the right ones.</param>
    /// <param name="choices">What is on each, and what is said when it is wrong.</param>
    public static void OfferCards(this RecallStage stage, Vector2 at, int[] answers, params (Picture Picture, string Reply)[] choices)
    {
        stage.answerIndexList = [.. answers];
        foreach (var (i, place) in Arrange.Row(choices.Length, Apart).Index())
        {
            var card = Add(stage, i, choices[i].Picture.OnCard(Color.White, CardSize, CardSize), choices[i], at + place, CardSize);
            card.stroke = card.Node.Picture(s_found, default, s_found.Size.Y, Order + 1);
        }
    }

    /// <summary>The things themselves, which stand in the scene.</summary>
    /// <param name="places">Where each stands.</param>
    /// <param name="height">How high they are.</param>
    /// <param name="answer">The index of the right one.</param>
    /// <param name="choices">What they are, and what is said when one is wrong.</param>
    public static void OfferThings(this RecallStage stage, IEnumerable<Vector2> places, float height, int answer, params (Picture Picture, string Reply)[] choices)
    {
        stage.answerIndexList = [answer];
        foreach (var (i, place) in places.Index())
            Add(stage, i, choices[i].Picture, choices[i], place + new Vector2(0, height / 2), height);
    }

    private static BaseClickItem Add(RecallStage stage, int index, Picture look, (Picture Picture, string Reply) choice, Vector2 at, float height)
    {
        var item = stage.Node.Answer<BaseClickItem>(index, look, at, height, Order);
        item.Node.Name = choice.Picture.Name;
        item.Node.Area(new(height + 10));
        stage.quizItemObjList.Add(item);
        stage.replies[index] = choice.Reply;
        return item;
    }

    private static readonly Picture s_found = Picture.Draw("found", CardSize + 24, CardSize + 24, static p =>
        p.Stroke(Shape.Box(Rect.Around(default, new(CardSize + 4)), 30), Color.Rgb(0xFFC62E), 14));
}
