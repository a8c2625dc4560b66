namespace Tovana.Stock;

/// <summary>The plain shapes whose names children learn.</summary>
public enum Form
{
    Circle,
    Triangle,
    Square,
    Rectangle,
    Oval,
    Diamond,
    Pentagon,
    Hexagon,
    Star,
    Heart,
    HalfCircle,
    Moon,
    Cross,
    Arrow,
}
