namespace Tovana.Contents.Coding.C1061;

/// <summary>Gives the customer a beard of this cut.</summary>
public sealed class C1061_ClothesCommandBlock : PlavoSelectableCommandBlock
{
    public C1061_Define.EClothesType ClothesType => (C1061_Define.EClothesType)Chosen;
}
