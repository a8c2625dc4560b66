namespace Tovana.Modules.Common.Trovik;

/// <summary>Puts the actors of a directed stage into its scene, each in one line.</summary>
public static class DirectedPieces
{
    /// <summary>Lets the child answer with a figure or a picture.</summary>
    /// <param name="pairNum">That of the slot where it belongs. Where items are tapped, all from 1 on are right.</param>
    /// <param name="tag">By this name the script calls it.</param>
    public static Trovik_Item Item(this Renderer thing, int pairNum, int index = 0, string tag = "", InteractionAttribute answers = InteractionAttribute.Drag) =>
        thing.Node.Add<Trovik_Item>(item =>
        {
            (item.PairNum, item.Index, item.sequenceTag) = (pairNum, index, tag);
            item.Interactions = (TrovikMultiInteractableObject.Interaction)answers;
        });

    /// <summary>A place as large as this for so many items of a pair number.</summary>
    public static Trovik_Slot Slot(this Node parent, Vector2 at, Vector2 size, int pairNum, int index = 0, int itemMax = 1)
    {
        var node = new Node("slot", parent) { LocalPosition = new(at, 0) };
        node.Add<BoxCollider>(area => (area.Size, area.IsTrigger) = (size, true));
        return node.Add<Trovik_Slot>(slot => (slot.PairNum, slot.Index, slot.Room) = (pairNum, index, itemMax));
    }

    /// <summary>Gives a figure its part.</summary>
    /// <param name="key">By this name talks and the script call it.</param>
    public static Trovik_Character Character(this SkeletonRenderer figure, string key) => figure.Node.Add<Trovik_Character>(character => character.key = key);

    /// <summary>The cover of this colour that <see cref="Trovik_StageSequence.FadeInOutScreen"/> needs, once in a scene.</summary>
    public static Trovik_ScreenEffector ScreenCover(Color color)
    {
        var cover = SceneBasics.AddCover(color);
        cover.IsTarget = false;
        return cover.Node.Add<Trovik_ScreenEffector>();
    }
}
