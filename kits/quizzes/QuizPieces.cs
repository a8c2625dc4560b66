namespace Tovana.Modules.Common.Krunet;

/// <summary>Puts the answers of a quiz into its scene, and the places where they belong.</summary>
public static class QuizPieces
{
    private const float CardHeight = 180, CardWidth = 150;

    /// <summary>An answer that shows a picture of this height, held by its middle.</summary>
    /// <typeparam name="T">Whether it is tapped or carried: <see cref="BaseClickItem"/>, <see cref="BaseDragItem"/>, <see cref="BaseClickAndDragItem"/> or a class derived from them.</typeparam>
    public static T Answer<T>(this Node parent, int index, Picture picture, Vector2 at, float height, int order = 50) where T : Component, IAnswer, new()
    {
        var node = parent.Picture(picture, at, height, order).Node;
        node.Name = $"answer {index}";
        return node.Add<T>(answer => answer.index = index);
    }

    /// <summary>A row of cards with numbers, held by its middle. The <see cref="IAnswer.index"/> of each is its number.</summary>
    /// <param name="isInOrder">Whether they lie as they are listed; else they lie elsewhere in every play.</param>
    public static List<T> NumberCards<T>(this Node parent, IReadOnlyList<int> numbers, Vector2 at, float apart = 220, int order = 50, bool isInOrder = false) where T : Component, IAnswer, new()
    {
        var spots = Arrange.Row(numbers.Count, apart).ToArray();
        if (!isInOrder)
            spots.ExListShuffle();
        return [.. numbers.Select((number, i) =>
        {
            var card = Things.Card($"{number}", Colors.Eight[i % Colors.Eight.Count], CardWidth, CardHeight);
            return parent.Answer<T>(number, card, at + spots[i], card.Size.Y, order);
        })];
    }

    /// <summary>Where the answer with this number belongs.</summary>
    public static BaseDropItem PlaceFor(this Node parent, int index, Vector2 at, Vector2 size)
    {
        var node = new Node($"place {index}", parent) { LocalPosition = new(at, 0) };
        node.Add<BoxCollider>(box => (box.Size, box.IsTrigger) = (size, true));
        return node.Add<BaseDropItem>(place => place.index = index);
    }
}
