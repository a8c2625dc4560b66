namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition.ARItem;

/// <summary>Something that a face wears: it stays at its place, grows with the face and leans with it.</summary>
public sealed class PlavoFaceRecognition_ARAccessories : Component
{
    /// <summary>The things to choose from; null for nothing.</summary>
    public IReadOnlyList<Node?> itemImages = [];

    /// <summary>The points of the face between which it sits.</summary>
    public IReadOnlyList<int> faceLandMarkDataIndex = [];

    /// <summary>How wide the face is that it was drawn for.</summary>
    public float correspondingFaceSize = 385;

    public int SelectedIndex { get; private set; }

    public void ChangeItemImageSprite(int index)
    {
        SelectedIndex = index;
        for (var i = 0; i < itemImages.Count; i++)
            itemImages[i]?.IsSwitchedOn = i == index;
    }

    /// <summary>Goes to its place in the face; without a face it isn't seen.</summary>
    public void Follow(PlavoImageAnalysisData? face, float unitsPerPixel)
    {
        Node.IsSwitchedOn = face is not null;
        if (face is null)
            return;
        var middle = FaceRecognition_Define.GetCenter(face, faceLandMarkDataIndex);
        Node.LocalPosition = new(middle * unitsPerPixel, 0);
        Node.LocalScale = new(face.FaceWidth * unitsPerPixel / correspondingFaceSize);
        Node.LocalAngles = new(0, 0, face.Roll);
    }
}
