namespace Tovana.Contents.Coding.Dressing;

/// <summary>What lectures have in common in which models are dressed.</summary>
internal static class DressingPieces
{
    /// <summary>Puts a model into a scene that can wear all of these clothes.</summary>
    /// <param name="clothes">By what the child can choose.</param>
    /// <param name="first">What it wears at first.</param>
    public static Outfit Model<T>(this Node parent, SkeletonData data, Vector2 at, float size, Func<T, Garment> clothes, T first, int order = 10) where T : struct, Enum
    {
        var figure = parent.Figure(data, at, size, order);
        var skins = figure.Node.Add<PlavoCodingPaint_ModelSkinController>(skins =>
            skins.clothesSkinInfos = Enum.GetValues<T>().ToDictionary(static one => $"{one}", one => new[] { new CustomAttachmentInfo(clothes(one)) }));
        return figure.Node.Add<Outfit>(outfit => (outfit.modelSkinController, outfit.defaultClothesType) = (skins, $"{first}"));
    }

    /// <summary>A block that dyes clothes.</summary>
    public static BlockKind ColorBlock(Enum command, params IReadOnlyList<EColorType> colors) =>
        BlockKind.Choice(command, Colors.Blue, [.. colors.Select(static color => ((Enum)color, Things.PaintPot(PlavoCodingPaint_ModelCustomizeController.ColorTypeToColor(color))))]);

    /// <summary>A block with a picture for each of its choices.</summary>
    public static BlockKind Block<T>(Enum command, Color color, Func<T, Picture> icon, params IReadOnlyList<T> choices) where T : struct, Enum =>
        BlockKind.Choice(command, color, [.. choices.Select(one => ((Enum)one, icon(one)))]);

    /// <summary>A picture as large as fits onto a block.</summary>
    public static Picture AsIcon(this Picture picture)
    {
        var size = MathF.Max(picture.Size.X, picture.Size.Y);
        return Picture.Draw($"{picture.Name} on a block", size, size, p => p.Draw(picture, Rect.Around(Vector2.Zero, picture.Size)));
    }
}
