namespace Tovana.Contents.Logic.LD402;

internal enum CakeKind
{
    Cake,
    Doughnut,
    Cupcake,
}
