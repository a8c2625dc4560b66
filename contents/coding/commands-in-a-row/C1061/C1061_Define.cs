namespace Tovana.Contents.Coding.C1061;

/// <summary>What the child can choose in the salon.</summary>
public static class C1061_Define
{
    /// <summary>The beards, in the order of their buttons.</summary>
    public enum EClothesType
    {
        Mustache01,
        Mustache02,
        Mustache03,
        Mustache04,
        Mustache05,
        Mustache06,
    }

    /// <summary>The colours, in the order of their buttons.</summary>
    public static IReadOnlyList<EColorType> Colors { get; } = [EColorType.White, EColorType.Blue, EColorType.Brown, EColorType.Green, EColorType.Orange, EColorType.Pink];
}
