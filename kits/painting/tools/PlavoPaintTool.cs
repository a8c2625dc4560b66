namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>Something to paint with. The chosen one rises from the row.</summary>
public abstract class PlavoPaintTool : ClickableObject
{
    /// <summary>How far it rises, and how fast, in units a second.</summary>
    public float additionalYPosWhenSelected = 70, selectTweenSpeed = 500;

    /// <summary>Shows while it is chosen.</summary>
    public Node? selectedOutline;

    /// <summary>Heard as long as it paints.</summary>
    public string paintingSoundKey = "";

    private Vector3 _defaultLocalPosition, _selectedLocalPosition;

    public virtual string PaintingSoundKey => paintingSoundKey;

    public abstract PaintBrush Brush { get; }

    /// <summary>Lets it rise or sink; without an animation it is there at once.</summary>
    public virtual void SetSelect(bool select, bool widthAnimation)
    {
        Game.Tweens.Kill(Node);
        if (widthAnimation)
            CreateSelectTween(select);
        else
            Node.LocalPosition = PlaceWhen(select);
        if (selectedOutline is not null)
            selectedOutline.IsSwitchedOn = select;
    }

    protected virtual void CreateSelectTween(bool select) =>
        Node.MoveLocalTo(PlaceWhen(select), Vector3.Distance(Node.LocalPosition, PlaceWhen(select)) / selectTweenSpeed).Ease(Ease.OutQuad);

    protected virtual void InitSelectedLocalPos()
    {
        _defaultLocalPosition = Node.LocalPosition;
        _selectedLocalPosition = _defaultLocalPosition + new Vector3(0, additionalYPosWhenSelected, 0);
    }

    protected override void OnCreate()
    {
        InitSelectedLocalPos();
        if (selectedOutline is not null)
            selectedOutline.IsSwitchedOn = false;
    }

    private Vector3 PlaceWhen(bool isSelected) => isSelected ? _selectedLocalPosition : _defaultLocalPosition;
}
