namespace Tovana.Contents.Coding.C0761;

/// <summary>What the model can wear.</summary>
public enum EClothesType
{
    Tshirt,
    Shirt,
    Dress,
    Hoodie,
    Coat,
    Sweater,
}
