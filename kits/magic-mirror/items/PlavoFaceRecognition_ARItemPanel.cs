using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition.ARItem;

/// <summary>A button for one part of the face. It opens the things to choose from, and shows the one that was taken.</summary>
public sealed class PlavoFaceRecognition_ARItemPanel : Component, ISelectableCommandBlock
{
    public PlavoCommandBlockSelectPanel selectPanel = null!;
    public CodingButton button = null!;
    public SpriteRenderer currentItemImage = null!;

    /// <summary>What the face wears then; both earrings follow one choice.</summary>
    public IReadOnlyList<PlavoFaceRecognition_ARAccessories> accessories = [];

    public int SelectedNumber { get; private set; }

    public ClickableObject ClickArea => button;

    public bool IsOpen => selectPanel.Block == this;

    public void SetNumber(int number)
    {
        SelectedNumber = number;
        currentItemImage.Sprite = selectPanel.buttons[number].Picture!.Sprite;
        foreach (var thing in accessories)
            thing.ChangeItemImageSprite(number);
        SoundLoader.PlayFromKey(MagicMirror_SoundKey.c0761_cloth5_5);
    }

    protected override void OnCreate() => button.OnClick += (_, _) =>
    {
        SoundLoader.PlayFromKey(MagicMirror_SoundKey.c0262_01_waterpop);
        selectPanel.Show(this);
    };
}
